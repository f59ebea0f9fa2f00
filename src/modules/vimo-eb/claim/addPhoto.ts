// Photos of a claim's documents, from the camera or the album.
import { persistor, store } from "@/framework/store/storeIndex";
import { getIsUnlocked } from "@/framework/system/systemSelectors";
import { t } from "@/framework/texts";
import { os } from "@/platform/device/os";
import { choose } from "@/platform/dialogs/dialogs";
import { choosePicture, type Picked, takePicture } from "@/platform/media/pickers";
import type { PhotoPlace } from "@/src/shared/policies/group/claimTypes";
import { getClaim } from "@/src/shared/policies/group/selectors";
import { showPictureError } from "@/src/utils/showPictureError";
import { expectPhoto } from "../actions/claimActions";
import { addDocument } from "./changeClaim";
import { photoFolder, removePhotos } from "./photoFiles";
import "./texts";

/** Large enough to read a receipt. */
export const pictureOptions = ({ claimId }: PhotoPlace) =>
  ({ maxWidth: 1000, maxHeight: 1000, saveToPhotos: false, folder: photoFolder(claimId) }) as const;

const sources = new Map([
  ["camera", takePicture],
  ["imageLibrary", choosePicture],
]);

async function launchImagePicker(place: PhotoPlace): Promise<Picked> {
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
  if (!pick) return { didCancel: true };
  store.dispatch(expectPhoto(place));
  // Android may end the app behind its camera.
  await persistor()?.flush();
  return pick(pictureOptions(place)).finally(() => store.dispatch(expectPhoto()));
}

/** Also after a lock: the claim waits behind it. */
export function keepPhoto({ claimId, category }: PhotoPlace, picked: Picked): void {
  const [picture] = "assets" in picked ? picked.assets : [];
  if (!picture) return;
  if (getClaim(store.getState(), claimId)) {
    addDocument(claimId, category, { uri: picture.uri, fileName: picture.fileName });
  } else removePhotos(claimId);
}

/** Resolves when the photo is in the claim, or the customer knows why it isn't. */
export async function addPhoto(place: PhotoPlace): Promise<void> {
  const picked = await launchImagePicker(place);
  keepPhoto(place, picked);
  const isThere = getClaim(store.getState(), place.claimId) && getIsUnlocked(store.getState());
  if ("errorMessage" in picked && isThere) showPictureError(picked.errorMessage);
}
