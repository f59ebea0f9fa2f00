/** The sources of steps. */
export const TrackerDevices = {
  GoogleFit: "GoogleFit",
  GoogleFitCloud: "GoogleFitCloud",
  AppleHealth: "AppleHealth",
  Fitbit: "Fitbit",
  Garmin: "Garmin",
} as const;

export type TrackerDevice = keyof typeof TrackerDevices;

/** In the order in which web pages get them. */
export const TrackerDevicesList: readonly TrackerDevice[] = [
  "GoogleFit",
  "GoogleFitCloud",
  "AppleHealth",
  "Garmin",
  "Fitbit",
];

/** Checks names from links, which may be any text. */
export const isTrackerDevice = (name: unknown): name is TrackerDevice =>
  (TrackerDevicesList as readonly unknown[]).includes(name);
