package hk.jov.vimo.extratime

import android.app.Service
import android.content.Intent
import android.os.IBinder

/** Does nothing. It only has to be there. */
class ExtraTimeService : Service() {
  override fun onBind(intent: Intent?): IBinder? = null

  /** Otherwise Android starts it anew, in a process that has nothing to do. */
  override fun onStartCommand(intent: Intent?, flags: Int, startId: Int): Int = START_NOT_STICKY
}
