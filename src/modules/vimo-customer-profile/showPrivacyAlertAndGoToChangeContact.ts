import { store } from "@/framework/store/storeIndex";
import { getIsUnlocked } from "@/framework/system/systemSelectors";
import { t } from "@/framework/texts";
import { deepLinkFormat, type LinkTemplate } from "@/net/deepLinkFormat";
import { type Origin, openUrl } from "@/platform/links/links";
import { jovAlert } from "@/src/components/jovAlert";
import "./texts";

/** Reminds the customer that others may see the screen, before a page shows their contact details. */
export function showPrivacyAlertAndGoToChangeContact(
  link: string | LinkTemplate | undefined,
  language: string,
  origin?: Origin,
): void {
  const onPress = () => {
    // The alert stays open after a sign-out. A press must not open anything for the next customer.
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
