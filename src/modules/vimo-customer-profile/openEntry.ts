import { store } from "@/framework/store/storeIndex";
import { getLanguage } from "@/framework/system/getLanguage";
import { getPasscodeAuthorizing } from "@/framework/system/systemSelectors";
import { deepLinkFormat } from "@/net/deepLinkFormat";
import { openUrl } from "@/platform/links/links";
import type { ProfileFeatureEntry } from "@/src/shared/customer/profileTypes";
import { showPrivacyAlertAndGoToChangeContact } from "./showPrivacyAlertAndGoToChangeContact";

const CHANGE_CONTACT = "changeContact";

/** Runs `open`, unless the customer is entering their PIN. */
function unlessEnteringPin(open: (language: string) => void): void {
  const state = store.getState();
  if (!getPasscodeAuthorizing(state)) open(getLanguage(state));
}

export const openSetting = ({ deepLink }: ProfileFeatureEntry): void =>
  unlessEnteringPin((language) => openUrl(deepLinkFormat(deepLink, language)));

export function openProfileFeature(entry: ProfileFeatureEntry): void {
  if (entry.id !== CHANGE_CONTACT) openSetting(entry);
  else unlessEnteringPin((language) => showPrivacyAlertAndGoToChangeContact(entry.deepLink, language));
}
