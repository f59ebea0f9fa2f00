package hk.jov.vimo.backgroundtime

import android.app.Service
import android.content.Intent
import android.os.IBinder

/** Does nothing. Android only checks that a service is running. */
class BackgroundTimeService : Service() {
  override fun onBind(intent: Intent?): IBinder? = null

  /** Keeps Android from restarting the service after it has killed the app. */
  override fun onStartCommand(intent: Intent?, flags: Int, startId: Int): Int = START_NOT_STICKY
}
