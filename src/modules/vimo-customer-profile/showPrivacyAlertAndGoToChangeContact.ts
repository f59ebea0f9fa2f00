import { store } from "@/framework/store/storeIndex";
import { getIsUnlocked } from "@/framework/system/systemSelectors";
import { t } from "@/framework/texts";
import { deepLinkFormat, type LinkTemplate } from "@/net/deepLinkFormat";
import { type Origin, openUrl } from "@/platform/links/links";
import { jovAlert } from "@/src/components/jovAlert";
import "./texts";

/** Reminds the customer of who may be watching, before a page shows his contact details. */
export function showPrivacyAlertAndGoToChangeContact(
  link: string | LinkTemplate | undefined,
  language: string,
  origin?: Origin,
): void {
  const onPress = () => {
    // It outlives a sign-out, and whoever presses it then mustn't choose what the next customer finds.
    if (getIsUnlocked(store.getState())) openUrl(deepLinkFormat(link, language), origin);
  };
  const title = t("UI_USER_PROFILE_PRIVACY_REMINDER_TITLE");
  jovAlert(
    title,
    t("UI_USER_PROFILE_PRIVACY_REMINDER_MESSAGE"),
    [{ text: t("UI_OK"), onPress }],
    { cancelable: false },
    true,
  );
}
