// Tells the customer why a photo from the camera or the album can't be used.
import { mergeTexts, type TextKey, t } from "@/framework/texts";
import { alert } from "@/platform/dialogs/dialogs";
import { CAMERA_REFUSED, PHONE_FULL } from "@/platform/media/pictureRules";

const texts = mergeTexts({
  en: {
    UI_CAMERA_REFUSED:
      "The app can't use the camera. Please allow it in your phone's settings, or choose a photo from your library.",
    UI_PHONE_FULL: "Your phone is full",
    UI_PHOTO_UNREADABLE: "This photo can't be read. Please try another one.",
  },
  zh: {
    UI_CAMERA_REFUSED: "應用程式無法使用相機。請在手機設定中允許使用相機，或從相簿選擇相片。",
    UI_PHONE_FULL: "您的手機儲存空間已滿",
    UI_PHOTO_UNREADABLE: "無法讀取此相片，請選擇另一張。",
  },
});

/**
 * Declaration merging adds the keys of `texts` to `KnownTexts`. A key added to `en` above joins it
 * without an edit here.
 */
declare module "@/framework/texts" {
  interface KnownTexts extends Readonly<typeof texts> {}
}

/**
 * The keys are compared with the whole message, so a message with extra words around the constant
 * finds no reason here.
 */
const reasons = new Map<string, TextKey>([
  [CAMERA_REFUSED, "UI_CAMERA_REFUSED"],
  [PHONE_FULL, "UI_PHONE_FULL"],
]);

/**
 * Any message without an entry in `reasons`, even an empty one, shows the text for an unreadable
 * photo.
 */
export function showPictureError(message: string): void {
  alert({ title: t(reasons.get(message) ?? "UI_PHOTO_UNREADABLE"), buttons: [{ text: t("UI_OK") }] });
}
