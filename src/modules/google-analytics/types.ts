// The analytics feature's settings, from the server and from the phone.

export interface AnalyticsConfig {
  excludedScreenView?: readonly string[];
  /** Where the customer last pressed something that is tracked. */
  gaPreviousScreen?: { label: string; screenId: string };
  /** Tells this installation apart. */
  firebaseAppId?: string;
}
