import type { OperatingSystem } from "@/platform/device/os";
import type { DeviceStatus, TrackerDevice } from "@/src/shared/tracker/types";

type Statuses = Readonly<Record<TrackerDevice, DeviceStatus>>;

/** Steps count once. */
export const rivals: Partial<Record<TrackerDevice, TrackerDevice>> = { Fitbit: "Garmin", Garmin: "Fitbit" };

/** What the settings screen offers. A phone that could count steps itself comes before the watches. */
export function deviceRules(system: OperatingSystem, { AppleHealth, GoogleFit, Fitbit, Garmin }: Statuses) {
  const isMissing = system === "android" && GoogleFit.isPlayStorePackageInstalled === false;
  const { connected } = system === "ios" ? AppleHealth : GoogleFit;
  return {
    hasPhoneSource: system === "ios" || Boolean(GoogleFit.isPlayStorePackageInstalled),
    areWatchesOffered: isMissing || connected,
    canContinue: isMissing ? Fitbit.connected || Garmin.connected : connected,
  };
}
