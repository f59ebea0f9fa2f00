import ExpoModulesCore
import WebKit

/// Manages the data that all web views share.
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
  // The app's own requests have separate cookies.
  HTTPCookieStorage.shared.cookies?.forEach(HTTPCookieStorage.shared.deleteCookie)
  WKWebsiteDataStore.default().removeData(ofTypes: types, modifiedSince: .distantPast) { promise.resolve() }
}

/// Resolves with the HTTP status. There is no file from 400 on.
private func download(
  _ url: URL, to file: URL, as userAgent: String, with cookies: [HTTPCookie], _ promise: Promise
) {
  // A separate session, because the app's requests would send shared cookies, too. It sends each cookie only to its own
  // host, also after a redirect.
  let configuration = URLSessionConfiguration.ephemeral
  cookies.forEach { configuration.httpCookieStorage?.setCookie($0) }
  configuration.httpAdditionalHeaders = ["User-Agent": userAgent]
  let session = URLSession(configuration: configuration)
  session.downloadTask(with: url) { received, response, error in
    do {
      guard let received, let status = (response as? HTTPURLResponse)?.statusCode else {
        throw error ?? URLError(.badServerResponse)
      }
      // The temporary file is deleted when this function returns.
      if status < 400 { try FileManager.default.moveItem(at: received, to: file) }
      promise.resolve(status)
    } catch {
      promise.reject(error)
    }
  }.resume()
  session.finishTasksAndInvalidate()
}
