package reader;

import android.content.Context;
import android.location.Location;
import android.location.LocationListener;
import android.location.LocationManager;
import android.os.Bundle;
import android.os.Handler;
import android.os.Looper;
import android.os.SystemClock;
import com.getcapacitor.JSObject;
import com.getcapacitor.PluginCall;
import java.util.concurrent.TimeUnit;

/** Asks the network once where the phone is; without an answer it is where it was within the last hour. Lives on the main thread. */
class NetworkPosition implements LocationListener {

    private final LocationManager manager;
    private final PluginCall call;
    private final Handler clock = new Handler(Looper.getMainLooper());
    private boolean isAnswered;

    NetworkPosition(Context context, PluginCall call) {
        manager = (LocationManager) context.getSystemService(Context.LOCATION_SERVICE);
        this.call = call;
    }

    void ask() {
        if (!manager.getProviders(true).contains(LocationManager.NETWORK_PROVIDER)) {
            answer(lastKnown());
            return;
        }
        clock.postDelayed(() -> answer(lastKnown()), TimeUnit.SECONDS.toMillis(5));
        manager.requestLocationUpdates(LocationManager.NETWORK_PROVIDER, 0, 0, this, Looper.getMainLooper());
    }

    private Location lastKnown() {
        Location last = null;
        long newest = SystemClock.elapsedRealtimeNanos() - TimeUnit.HOURS.toNanos(1);
        for (String provider : manager.getProviders(true)) {
            Location known = manager.getLastKnownLocation(provider);
            if (known == null || known.getElapsedRealtimeNanos() < newest) continue;
            last = known;
            newest = known.getElapsedRealtimeNanos();
        }
        return last;
    }

    private void answer(Location found) {
        // Older phones may still deliver what was on its way when the listener was removed.
        if (isAnswered) return;
        isAnswered = true;
        clock.removeCallbacksAndMessages(null);
        manager.removeUpdates(this);
        if (found == null) call.reject("No position");
        else call.resolve(new JSObject().put("latitude", found.getLatitude()).put("longitude", found.getLongitude()));
    }

    @Override
    public void onLocationChanged(Location location) {
        answer(location);
    }

    @Override
    public void onProviderDisabled(String provider) {
        answer(lastKnown());
    }

    // Before Android 11 a listener without these two crashes.
    @Override
    public void onProviderEnabled(String provider) {}

    @Override
    public void onStatusChanged(String provider, int status, Bundle extras) {}
}
