package reader;

import android.app.Activity;
import android.graphics.Color;
import android.view.View;
import android.widget.FrameLayout;
import com.getcapacitor.Bridge;
import com.getcapacitor.BridgeWebChromeClient;

/** Lets a film fill the screen; the runtime's own client sends it back at once, and the film stops. */
class FilmWebChromeClient extends BridgeWebChromeClient {

    private final FrameLayout window;
    private View film;

    FilmWebChromeClient(Bridge bridge, Activity activity) {
        super(bridge);
        window = (FrameLayout) activity.getWindow().getDecorView();
    }

    @Override
    public void onShowCustomView(View view, CustomViewCallback callback) {
        film = view;
        film.setBackgroundColor(Color.BLACK);
        window.addView(film, new FrameLayout.LayoutParams(FrameLayout.LayoutParams.MATCH_PARENT, FrameLayout.LayoutParams.MATCH_PARENT));
    }

    @Override
    public void onHideCustomView() {
        window.removeView(film);
        film = null;
    }
}
