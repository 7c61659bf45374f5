package reader;

import android.Manifest;
import android.content.res.Configuration;
import android.graphics.Color;
import android.graphics.drawable.ColorDrawable;
import android.graphics.drawable.Drawable;
import android.graphics.drawable.LayerDrawable;
import android.view.View;
import android.view.WindowManager.LayoutParams;
import com.getcapacitor.PermissionState;
import com.getcapacitor.Plugin;
import com.getcapacitor.PluginCall;
import com.getcapacitor.PluginMethod;
import com.getcapacitor.annotation.CapacitorPlugin;
import com.getcapacitor.annotation.Permission;

/** What lies around the web view: what the reader has allowed, where the phone is, and the colour above it. */
@CapacitorPlugin(
    name = "WebViewHost",
    permissions = {
        @Permission(alias = "location", strings = { Manifest.permission.ACCESS_COARSE_LOCATION }),
        @Permission(alias = "precise", strings = { Manifest.permission.ACCESS_FINE_LOCATION }),
        @Permission(alias = "camera", strings = { Manifest.permission.CAMERA }),
        @Permission(alias = "microphone", strings = { Manifest.permission.RECORD_AUDIO })
    }
)
public class WebViewHostPlugin extends Plugin {

    private int color = Color.WHITE;

    /** Newer phones have a status bar without a colour of its own: the window shows through. */
    @PluginMethod
    public void paint(PluginCall call) {
        color = Color.parseColor(call.getString("color", "#FFFFFF"));
        paintWindow();
        call.resolve();
    }

    /** Keeps the screen lit, or lets it go dark again. */
    @PluginMethod
    public void light(PluginCall call) {
        int lit = Boolean.TRUE.equals(call.getBoolean("on")) ? LayoutParams.FLAG_KEEP_SCREEN_ON : 0;
        getActivity().runOnUiThread(() -> getActivity().getWindow().setFlags(lit, LayoutParams.FLAG_KEEP_SCREEN_ON));
        call.resolve();
    }

    /** Where the phone is without the satellites, which find nobody inside a house. */
    @PluginMethod
    public void findByNetwork(PluginCall call) {
        if (getPermissionState("location") != PermissionState.GRANTED) call.reject("Not allowed");
        else getActivity().runOnUiThread(() -> new NetworkPosition(getContext(), call).ask());
    }

    /** The runtime has painted the window anew. */
    @Override
    protected void handleOnConfigurationChanged(Configuration newConfig) {
        super.handleOnConfigurationChanged(newConfig);
        paintWindow();
    }

    private void paintWindow() {
        View window = getActivity().getWindow().getDecorView();
        window.post(() -> {
            LayerDrawable halves = new LayerDrawable(new Drawable[] { new ColorDrawable(color), new ColorDrawable(Color.WHITE) });
            halves.setLayerInset(1, 0, window.getHeight() / 2, 0, 0);
            window.setBackground(halves);
        });
    }
}
