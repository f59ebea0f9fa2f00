// Android: recovers a photo if the system killed the app while the camera was open. The system keeps the photo until
// the app asks for it.
import { store } from "@/framework/store/storeIndex";
import { recoverPicture } from "@/platform/media/pickers";
import { getPhotoPlace } from "@/src/shared/policies/group/selectors";
import { setPhotoPlace } from "../actions/claimActions";
import { addPickedPhoto, pictureOptions } from "./addPhoto";

/** Called at each launch. Works while the app is locked, too: the customer finds the photo in their claim. */
export async function addPendingPhoto(): Promise<void> {
  const place = getPhotoPlace(store.getState());
  if (!place) return;
  const picked = await recoverPicture(pictureOptions(place));
  store.dispatch(setPhotoPlace());
  addPickedPhoto(place, picked);
}
