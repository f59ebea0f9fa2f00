import ExpoModulesCore
import UIKit

/// Keeps the app running for half a minute after the customer leaves it. Otherwise, iOS stops it after some seconds.
public final class ExtraTimeModule: Module {
  private var time = UIBackgroundTaskIdentifier.invalid
  /// The number of running tasks.
  private var works = 0

  public func definition() -> ModuleDefinition {
    Name("ExtraTime")

    AsyncFunction("begin") {
      works += 1
      guard time == .invalid else { return }
      // iOS kills apps that don't end their background task in time.
      time = UIApplication.shared.beginBackgroundTask { [weak self] in self?.giveBack() }
    }.runOnQueue(.main)

    AsyncFunction("end") {
      works -= 1
      if works == 0 { giveBack() }
    }.runOnQueue(.main)
  }

  private func giveBack() {
    guard time != .invalid else { return }
    UIApplication.shared.endBackgroundTask(time)
    time = .invalid
  }
}
