import { createSelector } from "@reduxjs/toolkit";
import { partition } from "es-toolkit/array/partition";
import { emptyList, emptyRecord } from "@/framework/empty";
import type { RootState } from "@/framework/state";
import type { LinkTemplate } from "@/net/deepLinkFormat";
import type {
  CustomerProfileConfig,
  ProfileFeatureEntry,
  ProfileLabels,
  ProfileModal,
} from "@/src/shared/customer/profileTypes";
import { needsNoPermission, sortByRank } from "./entries";

const config = (state: RootState): CustomerProfileConfig | undefined => state["vimo-customer-profile"]?.config;
const profile = (state: RootState) => state["vimo-customer-profile"]?.customerProfile;

export const getProfilePermissionsAPI = (state: RootState): string =>
  config(state)?.customerProfileApi?.customerProfileApi ?? "";
export const getProfileFeatures = (state: RootState): readonly ProfileFeatureEntry[] =>
  config(state)?.profileFeatures ?? emptyList;
export const getSettingFeatures = (state: RootState): readonly ProfileFeatureEntry[] =>
  config(state)?.settingFeatures ?? emptyList;
export const getProfileLabels = (state: RootState): ProfileLabels => config(state)?.profileLabels ?? emptyRecord;

/** Returns the link that opens after the PIN, or an empty record if the settings have none for `key`. */
export function getAuthRedirectDeeplink(state: RootState, key: string): string | LinkTemplate {
  const links = config(state)?.authRedirect ?? emptyRecord;
  return Object.hasOwn(links, key) ? (links[key] ?? emptyRecord) : emptyRecord;
}

export const getInsuredAccessDeeplink = (state: RootState) => config(state)?.insuredAccessDeeplink ?? "";
export const getRenewalUpdateDeeplink = (state: RootState) => config(state)?.renewalUpdateDeeplink ?? "";

/** The link to the dialog that asks the customer to sign in again, without its scheme. */
export const getReloginDialogDeepLink = (state: RootState): string => config(state)?.reloginDialogDeepLink ?? "";
export const getCustomerProfileModal = (state: RootState): ProfileModal | null => config(state)?.profileModal ?? null;

// The permissions

export const getProfileLoading = (state: RootState): boolean => profile(state)?.isLoading ?? false;
export const getIsInited = (state: RootState): boolean => profile(state)?.isInited ?? false;
/** Null until a request has succeeded. */
export const getPermissions = (state: RootState): object | null => profile(state)?.permissions ?? null;
/** Returns "failed" from a failed request until the next one starts. */
export function getPermissionsState(state: RootState): "awaited" | "failed" | "known" {
  if (getPermissions(state)) return "known";
  return getIsInited(state) && !getProfileLoading(state) ? "failed" : "awaited";
}
const getProfileFeaturesIds = (state: RootState): readonly string[] => profile(state)?.profileFeaturesIds ?? emptyList;
const getProfileSettingsIds = (state: RootState): readonly string[] => profile(state)?.profileSettingsIds ?? emptyList;
export const getLastUpdateDate = (state: RootState): string => profile(state)?.lastUpdateDate ?? "";

// The entries that the tab shows: all configured ones while the permissions load, and then only the permitted ones. If
// the settings list an id twice, its first entry is shown twice.

type Entries = readonly ProfileFeatureEntry[];

const shown = (ids: readonly string[], entries: Entries): Entries =>
  ids.flatMap((id) => entries.find((entry) => entry.id === id) ?? []);

export const getShownProfileFeatures = createSelector(
  [getPermissionsState, getProfileFeaturesIds, getProfileFeatures],
  (permissions, ids, entries) => (permissions === "awaited" ? sortByRank(entries) : shown(ids, entries)),
);
export const getShownSettingFeatures = createSelector(
  [getPermissionsState, getProfileSettingsIds, getSettingFeatures],
  (permissions, ids, entries) => {
    // Pages that need no permission come first, so that they don't move when the others arrive.
    const [own, others] = partition(sortByRank(entries), needsNoPermission);
    return [...own, ...(permissions === "awaited" ? others : shown(ids, others))];
  },
);
