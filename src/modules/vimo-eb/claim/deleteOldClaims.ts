import dayjs from "dayjs";
import { store } from "@/framework/store/storeIndex";
import { getTokenFetchTime } from "@/net/auth/authSelectors";
import { getSavedClaims } from "@/src/shared/policies/group/selectors";
import { giveUpClaim } from "../actions/claimActions";
import { DAYS_TO_CLAIM } from "./consultationDays";
import { removePhotos } from "./photoFiles";

/**
 * For each launch. What the customer last opened so long ago can't be claimed any more, and once its policy has left his
 * list he can't delete it himself. An outcome that he hasn't read yet stays.
 *
 * Time counts up to his last token only: a phone whose clock is wrong by months can't reach the insurer, and would
 * delete what he began yesterday.
 */
export function deleteOldClaims(): void {
  const state = store.getState();
  const now = Math.min(Date.now(), Date.parse(getTokenFetchTime(state) ?? ""));
  const firstDay = dayjs(now).subtract(DAYS_TO_CLAIM, "day");
  for (const { id: claimId, opened, outcome } of getSavedClaims(state)) {
    if (outcome || !dayjs(opened).isBefore(firstDay, "day")) continue;
    store.dispatch(giveUpClaim({ claimId }));
    removePhotos(claimId);
  }
}
