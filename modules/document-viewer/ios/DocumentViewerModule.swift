import ExpoModulesCore
import QuickLook

/// The system's document viewer lies above the whole app, and the package that opens it can't close it.
public final class DocumentViewerModule: Module {
  public func definition() -> ModuleDefinition {
    Name("DocumentViewer")

    AsyncFunction("close") {
      closeViewer()
    }.runOnQueue(.main)
  }
}

/// iOS refuses while something comes or goes, be it the viewer itself. So this tries until it has gone.
private func closeViewer() {
  guard let viewer = findViewer() else { return }
  // What the viewer has opened itself, such as its share sheet, goes with it.
  viewer.presentingViewController?.dismiss(animated: false)
  DispatchQueue.main.asyncAfter(deadline: .now() + 0.1, execute: closeViewer)
}

/// Alerts have windows of their own, from which no way leads to a viewer below, or from the app's own to one above.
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
