import ExpoModulesCore
import UIKit

/// Keeps the app running for half a minute after the customer leaves it. Otherwise, iOS stops it after some seconds.
public final class BackgroundTimeModule: Module {
  private var task = UIBackgroundTaskIdentifier.invalid
  /// The number of running tasks.
  private var tasks = 0

  public func definition() -> ModuleDefinition {
    Name("BackgroundTime")

    AsyncFunction("begin") {
      tasks += 1
      guard task == .invalid else { return }
      // iOS kills apps that don't end their background task in time.
      task = UIApplication.shared.beginBackgroundTask { [weak self] in self?.endTask() }
    }.runOnQueue(.main)

    AsyncFunction("end") {
      tasks -= 1
      if tasks == 0 { endTask() }
    }.runOnQueue(.main)
  }

  private func endTask() {
    guard task != .invalid else { return }
    UIApplication.shared.endBackgroundTask(task)
    task = .invalid
  }
}
