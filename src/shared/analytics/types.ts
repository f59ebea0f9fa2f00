// The analytics feature's settings, from the server and from the phone.

/** Group → its screens' names. A group such as "Sign-in (vimo-login)" names the module of its screens. */
export type ScreenNameMapping = Readonly<
  Record<string, readonly { screenPathRegex: string; screenName: string }[] | undefined>
>;

export interface AnalyticsConfig {
  /** Without it no screen view is made. */
  appId?: string;
  screenNameMapping?: ScreenNameMapping;
  excludedScreenView?: readonly string[];
  /** What policy numbers look like. An empty one switches the masking off. */
  maskPnPattern?: string;
  /** Where the customer last pressed something that is tracked. */
  gaPreviousScreen?: { label: string; screenId: string };
  /** Tells this installation apart. */
  firebaseAppId?: string;
  firebaseFcmToken?: string;
}

/** What analytics is told. Web pages send such events, too. */
export interface AnalyticsEvent {
  event: string;
  params: Readonly<Record<string, unknown>>;
}
