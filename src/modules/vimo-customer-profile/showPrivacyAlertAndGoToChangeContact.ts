import { t } from "@/framework/texts";
import { deepLinkFormat, type LinkTemplate } from "@/net/deepLinkFormat";
import { type Origin, openUrl } from "@/platform/links";
import { jovAlert } from "@/src/components/jovAlert";
import "./texts";

/** Reminds the customer of who may be watching, before a page shows his contact details. */
export function showPrivacyAlertAndGoToChangeContact(
  link: string | LinkTemplate | undefined,
  language: string,
  origin?: Origin,
): void {
  const open = { text: t("UI_OK"), onPress: () => openUrl(deepLinkFormat(link, language), origin) };
  const title = t("UI_USER_PROFILE_PRIVACY_REMINDER_TITLE");
  jovAlert(title, t("UI_USER_PROFILE_PRIVACY_REMINDER_MESSAGE"), [open], { cancelable: false }, true);
}
