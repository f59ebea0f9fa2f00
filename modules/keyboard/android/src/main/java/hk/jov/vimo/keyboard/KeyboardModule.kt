package hk.jov.vimo.keyboard

import com.facebook.react.uimanager.PixelUtil
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

class KeyboardModule : Module() {
  override fun definition() = ModuleDefinition {
    Name("Keyboard")

    // React Native measures the keyboard from the top of the screen, but views from the top of the window. In a split
    // screen, these differ.
    Function("getWindowTop") {
      val place = IntArray(2)
      appContext.currentActivity?.window?.decorView?.getLocationOnScreen(place)
      PixelUtil.toDIPFromPixel(place[1].toFloat()).toDouble()
    }
  }
}
