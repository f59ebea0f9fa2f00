// Android may end the app behind its camera. The photo waits at the phone until the app asks for it.
import { store } from "@/framework/store/storeIndex";
import { pendingPicture } from "@/platform/media/pickers";
import { getPhotoPlace } from "@/src/shared/policies/group/selectors";
import { expectPhoto } from "../actions/claimActions";
import { keepPhoto, pictureOptions } from "./addPhoto";

/** For each launch. Also behind the lock: the customer finds it in his claim. */
export async function addPendingPhoto(): Promise<void> {
  const place = getPhotoPlace(store.getState());
  if (!place) return;
  const picked = await pendingPicture(pictureOptions(place));
  store.dispatch(expectPhoto());
  keepPhoto(place, picked);
}
