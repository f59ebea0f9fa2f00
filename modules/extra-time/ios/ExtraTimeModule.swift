import ExpoModulesCore
import UIKit

/// iOS stops an app some seconds after the customer has left it. One that asks gets half a minute.
public final class ExtraTimeModule: Module {
  private var time = UIBackgroundTaskIdentifier.invalid
  /// What has begun and hasn't ended.
  private var works = 0

  public func definition() -> ModuleDefinition {
    Name("ExtraTime")

    AsyncFunction("begin") {
      works += 1
      guard time == .invalid else { return }
      // iOS ends an app that doesn't give the time back.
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
