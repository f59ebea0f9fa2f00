import ExpoModulesCore
import QuickLook

/// The system's document viewer lies above the whole app, and the package that opens it can't close it.
public final class DocumentViewerModule: Module {
  public func definition() -> ModuleDefinition {
    Name("DocumentViewer")

    AsyncFunction("close") {
      // From the app's own window up: alerts have another one, from which no way leads to the viewer.
      var page = UIApplication.shared.delegate?.window??.rootViewController
      while let shown = page {
        if (shown as? UINavigationController)?.viewControllers.first is QLPreviewController {
          // What the viewer has opened itself, such as its share sheet, goes with it.
          shown.presentingViewController?.dismiss(animated: false)
          return
        }
        page = shown.presentedViewController
      }
    }.runOnQueue(.main)
  }
}
