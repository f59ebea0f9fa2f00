import dayjs from "dayjs";
import { store } from "@/framework/store/storeIndex";
import { getSavedClaims } from "@/src/shared/policies/group/selectors";
import { giveUpClaim } from "../actions/claimActions";
import { DAYS_TO_CLAIM } from "./consultationDays";
import { removePhotos } from "./photoFiles";

/**
 * For each launch. What the customer last opened so long ago can't be claimed any more, and once its policy has left his
 * list he can't delete it himself. An outcome that he hasn't read yet stays.
 */
export function deleteOldClaims(): void {
  const firstDay = dayjs().subtract(DAYS_TO_CLAIM, "day");
  for (const { id: claimId, opened, outcome } of getSavedClaims(store.getState())) {
    if (outcome || !dayjs(opened).isBefore(firstDay, "day")) continue;
    store.dispatch(giveUpClaim({ claimId }));
    removePhotos(claimId);
  }
}
