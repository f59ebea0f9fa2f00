// The analytics feature's settings, from the server and from the phone.

/** The screens' names by group. A group such as "Sign-in (vimo-login)" contains the module name of its screens. */
export type ScreenNameMapping = Readonly<
  Record<string, readonly { screenPathRegex: string; screenName: string }[] | undefined>
>;

export interface AnalyticsConfig {
  /** Without it, no screen views are reported. */
  appId?: string;
  screenNameMapping?: ScreenNameMapping;
  excludedScreenView?: readonly string[];
  /** The pattern for policy numbers. "" switches the masking off. */
  maskPnPattern?: string;
  /**
   * The last tracked press. The PIN, the permission prompts and the home screen's banners set it, too, with an empty
   * `label`.
   */
  gaPreviousScreen?: { label: string; screenId: string };
  /** The analytics id of this installation. */
  firebaseAppId?: string;
  firebaseFcmToken?: string;
}

/** An event for analytics. Web pages can send them, too. */
export interface AnalyticsEvent {
  event: string;
  params: Readonly<Record<string, unknown>>;
}
