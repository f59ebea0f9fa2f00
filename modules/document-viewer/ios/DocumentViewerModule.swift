import ExpoModulesCore
import QuickLook

/// The system's document viewer lies above the whole app, and the package that opens it can't close it.
public final class DocumentViewerModule: Module {
  public func definition() -> ModuleDefinition {
    Name("DocumentViewer")

    AsyncFunction("close") {
      var page = self.appContext?.utilities?.currentViewController()
      while let shown = page {
        let below = shown.presentingViewController
        // What the viewer has opened itself, such as its share sheet, goes with it.
        if (shown as? UINavigationController)?.viewControllers.first is QLPreviewController {
          below?.dismiss(animated: false)
          return
        }
        page = below
      }
    }.runOnQueue(.main)
  }
}
