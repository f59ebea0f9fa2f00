// Adds photos of documents to a claim, from the camera or the album.
import { persistor, store } from "@/framework/store/storeIndex";
import { getIsUnlocked } from "@/framework/system/systemSelectors";
import { t } from "@/framework/texts";
import { os } from "@/platform/device/os";
import { choose } from "@/platform/dialogs/dialogs";
import { choosePicture, type Picked, takePicture } from "@/platform/media/pickers";
import type { PhotoPlace } from "@/src/shared/policies/group/claimTypes";
import { getClaim } from "@/src/shared/policies/group/selectors";
import { showPictureError } from "@/src/utils/showPictureError";
import { setPhotoPlace } from "../actions/claimActions";
import { addDocument } from "./changeClaim";
import { photoFolder, removePhotos } from "./photoFiles";
import "./texts";

/**
 * Returns where the claim's photos are stored, and their maximum size in pixels. Receipts are still readable at that
 * size.
 */
export const pictureOptions = ({ claimId }: PhotoPlace) =>
  ({ maxWidth: 1000, maxHeight: 1000, saveToPhotos: false, folder: photoFolder(claimId) }) as const;

const sources = new Map([
  ["camera", takePicture],
  ["imageLibrary", choosePicture],
]);

async function launchImagePicker(place: PhotoPlace): Promise<Picked> {
  const id = await choose({
    // iOS: the action sheet has no title.
    title: os() === "android" ? t("UI_EB_MAKE_CLAIM_EXPANSION_ADD_DOCUMENT") : undefined,
    items: [
      { id: "camera", label: t("UI_EB_MAKE_CLAIM_TAKE_PHOTO") },
      { id: "imageLibrary", label: t("UI_EB_MAKE_CLAIM_CHOOSE_PHOTO") },
    ],
    cancel: t("UI_CANCEL"),
  });
  const pick = sources.get(id ?? "");
  if (!pick) return { didCancel: true };
  store.dispatch(setPhotoPlace(place));
  // Android: the system may kill the app while the camera is open.
  await persistor()?.flush();
  return pick(pictureOptions(place)).finally(() => store.dispatch(setPhotoPlace()));
}

/** Adds the photo to its claim, even if the app is locked by now. Deletes the photo if the claim no longer exists. */
export function addPickedPhoto({ claimId, category }: PhotoPlace, picked: Picked): void {
  const [picture] = "assets" in picked ? picked.assets : [];
  if (!picture) return;
  if (getClaim(store.getState(), claimId)) {
    addDocument(claimId, category, { uri: picture.uri, fileName: picture.fileName });
  } else removePhotos(claimId);
}

/**
 * Lets the customer take or choose a photo, and adds it to the claim. Shows an error if that fails, unless the app is
 * locked or the claim no longer exists by then.
 */
export async function addPhoto(place: PhotoPlace): Promise<void> {
  const picked = await launchImagePicker(place);
  addPickedPhoto(place, picked);
  const canShowError = getClaim(store.getState(), place.claimId) && getIsUnlocked(store.getState());
  if ("errorMessage" in picked && canShowError) showPictureError(picked.errorMessage);
}
