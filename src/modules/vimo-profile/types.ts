// Types of the settings feature: its saved state and its configuration.
import type { FeatureConfig } from "@/framework/state";
import type { LinkTemplate } from "@/net/deepLinkFormat";
import type { MultiLanguageText } from "@/net/multiLanguage";

export interface UserState {
  error: object;
  customer: object;
  mdmIds: unknown[];
  /** The id under which push messages reach this installation. */
  deviceId: string;
  language: string;
}

/** A way to contact the insurer. `PreLoginSettingsScreen` shows it. */
export interface ContactEntry {
  /** The phone number, as it's shown. */
  tel?: MultiLanguageText;
  /** The phone number, as it's dialled. */
  callNumber?: string;
  email?: string;
  address?: MultiLanguageText;
}

type ConfiguredLink = string | LinkTemplate;
export type Contacts = readonly ContactEntry[];

export interface ProfileConfig extends FeatureConfig {
  supportDeepLink?: string;
  /** The names of the languages by code, in the order of the list. */
  supportedLanguages?: Readonly<Record<string, string>>;
  termsConditionsDeepLink?: ConfiguredLink;
  picsDeepLink?: ConfiguredLink;
  securityAwarenessDeepLink?: ConfiguredLink;
  deleteAccountDeepLink?: ConfiguredLink;
  /** Links that open after the PIN, by the key that a link names. */
  authRedirect?: Readonly<Record<string, ConfiguredLink>>;
  // The server sends "" if there are no contacts.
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
