import ExpoModulesCore
import WebKit

/// What the system keeps for all web views together.
public final class WebViewsModule: Module {
  public func definition() -> ModuleDefinition {
    Name("WebViews")

    AsyncFunction("clearCookies") { (promise: Promise) in
      clear([WKWebsiteDataTypeCookies], promise)
    }.runOnQueue(.main)

    AsyncFunction("clearData") { (promise: Promise) in
      clear(WKWebsiteDataStore.allWebsiteDataTypes(), promise)
    }.runOnQueue(.main)
  }
}

private func clear(_ types: Set<String>, _ promise: Promise) {
  // Those of the app's own requests lie apart.
  HTTPCookieStorage.shared.cookies?.forEach(HTTPCookieStorage.shared.deleteCookie)
  WKWebsiteDataStore.default().removeData(ofTypes: types, modifiedSince: .distantPast) { promise.resolve() }
}
