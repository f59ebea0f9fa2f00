/** Where steps can come from. */
export const TrackerDevices = {
  GoogleFit: "GoogleFit",
  GoogleFitCloud: "GoogleFitCloud",
  AppleHealth: "AppleHealth",
  Fitbit: "Fitbit",
  Garmin: "Garmin",
} as const;

export type TrackerDevice = keyof typeof TrackerDevices;

/** In the order in which they are listed. */
export const TrackerDevicesList: readonly TrackerDevice[] = [
  "GoogleFit",
  "GoogleFitCloud",
  "AppleHealth",
  "Garmin",
  "Fitbit",
];

/** Links name sources, too. */
export const isTrackerDevice = (name: unknown): name is TrackerDevice =>
  (TrackerDevicesList as readonly unknown[]).includes(name);
