// Photos of a claim's documents, from the camera or the album.
import { store } from "@/framework/store/storeIndex";
import { getIsUnlocked } from "@/framework/system/systemSelectors";
import { t } from "@/framework/texts";
import { alert, choose } from "@/platform/dialogs";
import { os } from "@/platform/os";
import { choosePicture, type Picked, takePicture } from "@/platform/pickers";
import { CAMERA_REFUSED } from "@/platform/pictureSizes";
import { addDocument } from "./changeClaim";
import type { DocumentCategory } from "./types";
import { watchClaim } from "./watchClaim";
import "./texts";

/** Large enough to read a receipt. */
const pictureOptions = { maxWidth: 1000, maxHeight: 1000, saveToPhotos: false } as const;

const sources = new Map([
  ["camera", takePicture],
  ["imageLibrary", choosePicture],
]);

export async function launchImagePicker(): Promise<Picked> {
  const id = await choose({
    // The sheet of iOS has none.
    title: os() === "android" ? t("UI_EB_MAKE_CLAIM_EXPANSION_ADD_DOCUMENT") : undefined,
    items: [
      { id: "camera", label: t("UI_EB_MAKE_CLAIM_TAKE_PHOTO") },
      { id: "imageLibrary", label: t("UI_EB_MAKE_CLAIM_CHOOSE_PHOTO") },
    ],
    cancel: t("UI_CANCEL"),
  });
  const pick = sources.get(id ?? "");
  return pick ? pick(pictureOptions) : { didCancel: true };
}

function tellFailure(message: string): void {
  const reason = message === CAMERA_REFUSED ? "CAMERA_REFUSED" : "PHOTO_UNREADABLE";
  alert({ title: t(`UI_EB_MAKE_CLAIM_${reason}`), buttons: [{ text: t("UI_OK") }] });
}

/** Resolves when the photo is in the claim, or the customer knows why it isn't. */
export async function addPhoto(category: DocumentCategory): Promise<void> {
  const isSameClaim = watchClaim();
  const picked = await launchImagePicker();
  if (!isSameClaim()) return;
  if ("errorMessage" in picked && getIsUnlocked(store.getState())) tellFailure(picked.errorMessage);
  // Also after a lock: the claim waits behind it.
  const [picture] = "assets" in picked ? picked.assets : [];
  if (picture) addDocument(category, { uri: picture.uri, fileName: picture.fileName });
}
