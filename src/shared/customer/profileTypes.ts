// The My Profile tab: its settings from the server, its part of the state, and what it offers to other features.
import type { UnknownAction } from "@reduxjs/toolkit";
import type { FeatureConfig } from "@/framework/state";
import type { LinkTemplate } from "@/net/deepLinkFormat";
import type { MultiLanguageText } from "@/net/multiLanguage";
import type { SerializedError } from "@/net/serializeError";

type ConfiguredLink = string | LinkTemplate;

/** A card or a button of the tab. */
export interface ProfileFeatureEntry {
  /** The permission that the customer needs for it. */
  id: string;
  /** Its place, also as a text. */
  rank?: number | string;
  /** Keys of pictures. The second one shows while the entry is pressed. */
  icon?: string;
  iconActive?: string;
  label?: MultiLanguageText;
  deepLink?: ConfiguredLink;
}

export interface ProfileLabels {
  logoutButton?: MultiLanguageText;
  /** In place of a name. */
  welcomeGuest?: MultiLanguageText;
  /** With the place "${lastUpdatedDate}". */
  lastUpdated?: MultiLanguageText;
}

/** Asks the customer to sign in again. */
export interface ProfileModal {
  logoutPopupTitle?: MultiLanguageText;
  logoutPopupText?: MultiLanguageText;
  logoutPopupBtn?: MultiLanguageText;
}

export interface CustomerProfileConfig extends FeatureConfig {
  customerProfileApi?: { customerProfileApi?: string };
  profileFeatures?: readonly ProfileFeatureEntry[];
  settingFeatures?: readonly ProfileFeatureEntry[];
  profileLabels?: ProfileLabels;
  /** What opens behind the PIN, by the key that a link names. */
  authRedirect?: Readonly<Record<string, ConfiguredLink>>;
  insuredAccessDeeplink?: ConfiguredLink;
  renewalUpdateDeeplink?: ConfiguredLink;
  /** A link without its scheme. */
  reloginDialogDeepLink?: string;
  profileModal?: ProfileModal;
}

/** What the customer may see on the tab. */
export interface Permissions {
  /** Of `profileFeatures`, by rank. */
  profileFeaturesIds: readonly string[];
  /** Of `settingFeatures`, by rank. */
  profileSettingsIds: readonly string[];
  /** When the customer's details last changed: a date, and maybe a blank and a time. */
  lastUpdateDate: string;
}

export interface CustomerProfileState extends Permissions {
  isLoading: boolean;
  /** A request has ended, well or not. */
  isInited: boolean;
  /** The last good reply as it came. */
  permissions: object | null;
  error: SerializedError | null;
}

declare module "@/framework/state" {
  interface RootState {
    "vimo-customer-profile"?: { config?: CustomerProfileConfig; customerProfile?: CustomerProfileState };
  }
  interface NamedOperations {
    /** Reminds the customer of his profile, if his policy's contact details can be changed. */
    showProfileUpdateReminderPopup(payload: { isValid: boolean }): UnknownAction;
  }
}
