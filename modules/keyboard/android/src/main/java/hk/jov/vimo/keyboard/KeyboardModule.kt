package hk.jov.vimo.keyboard

import android.graphics.Rect
import android.os.Build
import android.view.View
import android.view.WindowInsets
import androidx.annotation.RequiresApi
import com.facebook.react.bridge.Arguments
import com.facebook.react.bridge.ReactContext
import com.facebook.react.uimanager.PixelUtil
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

/**
 * Keyboards change their height while they are there: many have another row for passwords. Up to Android 10 React Native
 * tells of it as if the keyboard came once more, and from Android 11 on this does.
 */
class KeyboardModule : Module() {
  private var window: View? = null

  /** 0 while there is none. */
  private var height = 0

  override fun definition() = ModuleDefinition {
    Name("Keyboard")

    // React Native places the keyboard on the screen, but views in the window, which may be a split screen's lower half.
    Function("getWindowTop") {
      val place = IntArray(2)
      appContext.currentActivity?.window?.decorView?.getLocationOnScreen(place)
      inPoints(place[1])
    }

    OnActivityEntersForeground {
      if (Build.VERSION.SDK_INT >= Build.VERSION_CODES.R) {
        appContext.currentActivity?.window?.decorView?.let { it.post { watch(it) } }
      }
    }
  }

  @RequiresApi(Build.VERSION_CODES.R)
  private fun watch(view: View) {
    if (view === window) return
    window = view
    view.viewTreeObserver.addOnGlobalLayoutListener { measure(view) }
  }

  @RequiresApi(Build.VERSION_CODES.R)
  private fun measure(view: View) {
    val insets = view.rootWindowInsets ?: return
    val isThere = insets.isVisible(WindowInsets.Type.ime())
    val next = if (isThere) insets.getInsets(WindowInsets.Type.ime()).bottom else 0
    if (next == height) return
    val hasComeEarlier = height > 0
    height = next
    if (isThere && hasComeEarlier) tell(view, next - insets.getInsets(WindowInsets.Type.systemBars()).bottom)
  }

  /** In React Native's own words. */
  private fun tell(view: View, height: Int) {
    val visible = Rect()
    view.getWindowVisibleDisplayFrame(visible)
    val place = Arguments.createMap().apply {
      putDouble("height", inPoints(height))
      putDouble("screenX", inPoints(visible.left))
      putDouble("screenY", inPoints(visible.bottom))
      putDouble("width", inPoints(visible.width()))
    }
    val event = Arguments.createMap().apply {
      putMap("endCoordinates", place)
      putString("easing", "keyboard")
      putDouble("duration", 0.0)
    }
    (appContext.reactContext as? ReactContext)?.emitDeviceEvent("keyboardDidShow", event)
  }

  private fun inPoints(pixels: Int): Double = PixelUtil.toDIPFromPixel(pixels.toFloat()).toDouble()
}
