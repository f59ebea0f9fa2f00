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

    AsyncFunction("download") { (url: URL, file: URL, userAgent: String, promise: Promise) in
      WKWebsiteDataStore.default().httpCookieStore.getAllCookies { cookies in
        download(url, to: file, as: userAgent, with: cookies, promise)
      }
    }.runOnQueue(.main)
  }
}

private func clear(_ types: Set<String>, _ promise: Promise) {
  // Those of the app's own requests lie apart.
  HTTPCookieStorage.shared.cookies?.forEach(HTTPCookieStorage.shared.deleteCookie)
  WKWebsiteDataStore.default().removeData(ofTypes: types, modifiedSince: .distantPast) { promise.resolve() }
}

/// Gives the status. From 400 on there is no file.
private func download(
  _ url: URL, to file: URL, as userAgent: String, with cookies: [HTTPCookie], _ promise: Promise
) {
  // A session of its own: shared cookies would go along with the app's requests. It sends each where it belongs, also
  // after a redirect.
  let configuration = URLSessionConfiguration.ephemeral
  cookies.forEach { configuration.httpCookieStorage?.setCookie($0) }
  configuration.httpAdditionalHeaders = ["User-Agent": userAgent]
  let session = URLSession(configuration: configuration)
  session.downloadTask(with: url) { received, response, error in
    do {
      guard let received, let status = (response as? HTTPURLResponse)?.statusCode else {
        throw error ?? URLError(.badServerResponse)
      }
      // What was received is deleted when this ends.
      if status < 400 { try FileManager.default.moveItem(at: received, to: file) }
      promise.resolve(status)
    } catch {
      promise.reject(error)
    }
  }.resume()
  session.finishTasksAndInvalidate()
}
