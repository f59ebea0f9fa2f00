package hk.jov.vimo.keyboard

import com.facebook.react.uimanager.PixelUtil
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

class KeyboardModule : Module() {
  override fun definition() = ModuleDefinition {
    Name("Keyboard")

    // React Native places the keyboard on the screen, but views in the window, which may be a split screen's lower half.
    Function("getWindowTop") {
      val place = IntArray(2)
      appContext.currentActivity?.window?.decorView?.getLocationOnScreen(place)
      PixelUtil.toDIPFromPixel(place[1].toFloat()).toDouble()
    }
  }
}
