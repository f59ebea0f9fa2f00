// The settings feature: what it keeps on the device, and what the server tells it.
import type { FeatureConfig } from "@/framework/state";
import type { LinkTemplate } from "@/net/deepLinkFormat";
import type { MultiLanguageText } from "@/net/multiLanguage";

export interface UserState {
  error: object;
  customer: object;
  mdmIds: unknown[];
  /** The id under which push messages reach this installation. */
  deviceId: string;
  /** The app's language. */
  language: string;
}

/** One way to reach the insurer before the sign-in. */
export interface ContactEntry {
  /** The number as it's shown. */
  tel?: MultiLanguageText;
  /** The number as it's dialled. */
  callNumber?: string;
  email?: string;
  address?: MultiLanguageText;
}

type ConfiguredLink = string | LinkTemplate;
export type Contacts = readonly ContactEntry[];

export interface ProfileConfig extends FeatureConfig {
  supportDeepLink?: string;
  /** A language's code → its name, in the order of the list. */
  supportedLanguages?: Readonly<Record<string, string>>;
  termsConditionsDeepLink?: ConfiguredLink;
  picsDeepLink?: ConfiguredLink;
  securityAwarenessDeepLink?: ConfiguredLink;
  deleteAccountDeepLink?: ConfiguredLink;
  /** What opens behind the PIN, by the key that a link names. */
  authRedirect?: Readonly<Record<string, ConfiguredLink>>;
  // Without contacts, the server sends an empty text.
  ebContactInfo?: Contacts | "";
  individualPolicyContactInfo?: Contacts | "";
  tenholtContactInfo?: Contacts | "";
  giContactInfo?: Contacts | "";
}

declare module "@/framework/state" {
  interface PersistedState {
    "vimo-profile"?: UserState;
  }
  interface RootState {
    "vimo-profile"?: { config?: ProfileConfig };
  }
}
