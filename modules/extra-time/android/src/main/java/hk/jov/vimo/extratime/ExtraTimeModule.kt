package hk.jov.vimo.extratime

import android.content.Intent
import expo.modules.kotlin.exception.Exceptions
import expo.modules.kotlin.functions.Queues
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

/**
 * From Android 15 on, an app loses the network some seconds after the customer has left it. One with a service keeps it
 * for a minute.
 */
class ExtraTimeModule : Module() {
  /** What has begun and hasn't ended. */
  private var works = 0

  override fun definition() = ModuleDefinition {
    Name("ExtraTime")

    AsyncFunction("begin") {
      works += 1
      // Refused when he has left already.
      context.startService(service)
      Unit
    }.runOnQueue(Queues.MAIN)

    AsyncFunction("end") {
      works -= 1
      if (works == 0) context.stopService(service)
      Unit
    }.runOnQueue(Queues.MAIN)
  }

  private val context get() = appContext.reactContext ?: throw Exceptions.ReactContextLost()
  private val service get() = Intent(context, ExtraTimeService::class.java)
}
