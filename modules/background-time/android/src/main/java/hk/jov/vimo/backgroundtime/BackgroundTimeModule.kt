package hk.jov.vimo.backgroundtime

import android.content.Intent
import expo.modules.kotlin.exception.Exceptions
import expo.modules.kotlin.functions.Queues
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

/**
 * Lets the app use the network for a minute after the customer has left it. From Android 15 on, apps without a running
 * service lose the network after some seconds.
 */
class BackgroundTimeModule : Module() {
  /** The number of running tasks. */
  private var tasks = 0

  override fun definition() = ModuleDefinition {
    Name("BackgroundTime")

    AsyncFunction("begin") {
      tasks += 1
      // Throws if the app is already in the background.
      context.startService(service)
      Unit
    }.runOnQueue(Queues.MAIN)

    AsyncFunction("end") {
      tasks -= 1
      if (tasks == 0) context.stopService(service)
      Unit
    }.runOnQueue(Queues.MAIN)
  }

  private val context get() = appContext.reactContext ?: throw Exceptions.ReactContextLost()
  private val service get() = Intent(context, BackgroundTimeService::class.java)
}
