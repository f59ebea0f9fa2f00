package hk.jov.vimo.webviews

import android.os.Handler
import android.os.Looper
import android.webkit.CookieManager
import android.webkit.WebSettings
import android.webkit.WebStorage
import android.webkit.WebView
import androidx.webkit.WebStorageCompat
import androidx.webkit.WebViewFeature
import expo.modules.kotlin.Promise
import expo.modules.kotlin.exception.Exceptions
import expo.modules.kotlin.functions.Queues
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition
import java.util.concurrent.Executor

/** Manages the data that all web views share. */
class WebViewsModule : Module() {
  private val mainThread = Executor { Handler(Looper.getMainLooper()).post(it) }

  override fun definition() = ModuleDefinition {
    Name("WebViews")

    AsyncFunction<String>("getUserAgent") {
      WebSettings.getDefaultUserAgent(appContext.reactContext ?: throw Exceptions.ReactContextLost())
    }

    AsyncFunction("clearCookies") { promise: Promise ->
      clearCookies(promise)
    }.runOnQueue(Queues.MAIN)

    AsyncFunction("clearData") { promise: Promise ->
      deletePictures()
      val storage = WebStorage.getInstance()
      if (WebViewFeature.isFeatureSupported(WebViewFeature.DELETE_BROWSING_DATA)) {
        WebStorageCompat.deleteBrowsingData(storage, mainThread) { clearCookies(promise) }
      } else {
        // Older web views can't delete the data of service workers.
        storage.deleteAllData()
        clearCache()
        clearCookies(promise)
      }
    }.runOnQueue(Queues.MAIN)
  }

  /** Clears the cache of all web views. */
  private fun clearCache() {
    val view = WebView(appContext.reactContext ?: return)
    view.clearCache(true)
    view.destroy()
  }

  /**
   * Deletes the photos and videos that the customer has taken for web pages. The web view itself never deletes them.
   */
  private fun deletePictures() {
    val files = appContext.reactContext?.getExternalFilesDir(null)?.listFiles() ?: return
    files.filter { it.name.startsWith("image-") || it.name.startsWith("video-") }.forEach { it.delete() }
  }

  /** Call this on the main thread: the callback needs a thread with a looper. */
  private fun clearCookies(promise: Promise) {
    val cookies = CookieManager.getInstance()
    cookies.removeAllCookies {
      cookies.flush()
      promise.resolve()
    }
  }
}
