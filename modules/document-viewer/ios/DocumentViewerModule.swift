import ExpoModulesCore
import QuickLook

/// Closes the system's document viewer. The package that opens it can't.
public final class DocumentViewerModule: Module {
  public func definition() -> ModuleDefinition {
    Name("DocumentViewer")

    AsyncFunction("close") {
      closeViewer()
    }.runOnQueue(.main)
  }
}

/// Retries until the viewer has closed, because iOS refuses during animations.
private func closeViewer() {
  guard let viewer = findViewer() else { return }
  // This also closes what the viewer has opened, such as its share sheet.
  viewer.presentingViewController?.dismiss(animated: false)
  DispatchQueue.main.asyncAfter(deadline: .now() + 0.1, execute: closeViewer)
}

/// Searches all windows, because alerts have windows of their own, and the viewer can be in any of them.
private func findViewer() -> UIViewController? {
  let scenes = UIApplication.shared.connectedScenes.compactMap { $0 as? UIWindowScene }
  for window in scenes.flatMap(\.windows) {
    var page = window.rootViewController
    while let shown = page {
      if (shown as? UINavigationController)?.viewControllers.first is QLPreviewController { return shown }
      page = shown.presentedViewController
    }
  }
  return nil
}
