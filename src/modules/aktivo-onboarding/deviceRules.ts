import type { OperatingSystem } from "@/platform/device/os";
import type { DeviceStatus, TrackerDevice } from "@/src/shared/tracker/types";

type Statuses = Readonly<Record<TrackerDevice, DeviceStatus>>;

/** Watches that exclude each other. With both connected, steps would count twice. */
export const otherWatch: Partial<Record<TrackerDevice, TrackerDevice>> = { Fitbit: "Garmin", Garmin: "Fitbit" };

/**
 * Decides what the settings screen offers. Watches become available after the phone's own source is connected, or if
 * the phone has none.
 */
export function deviceRules(system: OperatingSystem, { AppleHealth, GoogleFit, Fitbit, Garmin }: Statuses) {
  const isMissing = system === "android" && GoogleFit.isPlayStorePackageInstalled === false;
  const { connected } = system === "ios" ? AppleHealth : GoogleFit;
  return {
    hasPhoneSource: system === "ios" || Boolean(GoogleFit.isPlayStorePackageInstalled),
    areWatchesOffered: isMissing || connected,
    canContinue: isMissing ? Fitbit.connected || Garmin.connected : connected,
  };
}
