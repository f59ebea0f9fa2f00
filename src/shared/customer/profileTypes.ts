// Types of the My Profile tab: its settings from the server, its state, and its operations for other features.
import type { UnknownAction } from "@reduxjs/toolkit";
import type { FeatureConfig } from "@/framework/state";
import type { LinkTemplate } from "@/net/deepLinkFormat";
import type { MultiLanguageText } from "@/net/multiLanguage";
import type { SerializedError } from "@/net/serializeError";

type ConfiguredLink = string | LinkTemplate;

/** A card or a button of the tab. */
export interface ProfileFeatureEntry {
  /** Also the id of the permission that the customer needs for the entry. Help and settings need none. */
  id: string;
  /** The position on the tab. The server may send it as text. */
  rank?: number | string;
  /** Keys of pictures. `iconActive` shows while the entry is pressed. */
  icon?: string;
  iconActive?: string;
  label?: MultiLanguageText;
  deepLink?: ConfiguredLink;
}

export interface ProfileLabels {
  logoutButton?: MultiLanguageText;
  /** Shown if the customer's name is unknown. */
  welcomeGuest?: MultiLanguageText;
  /** With the placeholder "${lastUpdatedDate}". */
  lastUpdated?: MultiLanguageText;
}

/** The texts of the dialog that asks the customer to sign in again. */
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
  /** The links that open after the PIN, by key. The link that asks for the PIN has one of these keys as its `url`. */
  authRedirect?: Readonly<Record<string, ConfiguredLink>>;
  insuredAccessDeeplink?: ConfiguredLink;
  renewalUpdateDeeplink?: ConfiguredLink;
  /** A link without its scheme. */
  reloginDialogDeepLink?: string;
  profileModal?: ProfileModal;
}

/** The entries of the tab that the customer may use. */
export interface Permissions {
  /** Ids of `profileFeatures`, sorted by rank. */
  profileFeaturesIds: readonly string[];
  /** Ids of `settingFeatures`, sorted by rank. */
  profileSettingsIds: readonly string[];
  /** When the customer's details last changed: a date, which a space and a time may follow. */
  lastUpdateDate: string;
}

export interface CustomerProfileState extends Permissions {
  isLoading: boolean;
  /** True once a request has ended, with or without success. */
  isInited: boolean;
  /** The last successful response, unchanged. */
  permissions: object | null;
  error: SerializedError | null;
}

declare module "@/framework/state" {
  interface RootState {
    "vimo-customer-profile"?: { config?: CustomerProfileConfig; customerProfile?: CustomerProfileState };
  }
  interface NamedOperations {
    /**
     * Reminds the customer to check their details. `isValid` is true if they can change the policy's contact details.
     * If it's false, no reminder shows.
     */
    showProfileUpdateReminderPopup(payload: { isValid: boolean }): UnknownAction;
  }
}
