import dayjs from "dayjs";
import { store } from "@/framework/store/storeIndex";
import { getTokenFetchTime } from "@/net/auth/authSelectors";
import { getSavedClaims } from "@/src/shared/policies/group/selectors";
import { removeClaim } from "../actions/claimActions";
import { DAYS_TO_CLAIM } from "./consultationDays";
import { removePhotos } from "./photoFiles";

/**
 * Deletes claims that the customer last opened more than `DAYS_TO_CLAIM` days ago, since it's too late to send them.
 * The customer couldn't delete them once the policy has left their list. Claims with an unread outcome stay. Called at
 * each launch.
 *
 * Uses the time of the last token if the phone's clock is later. If that clock is months ahead, the phone can't reach
 * the insurer, and claims from yesterday would look old.
 */
export function deleteOldClaims(): void {
  const state = store.getState();
  const now = Math.min(Date.now(), Date.parse(getTokenFetchTime(state) ?? ""));
  const firstDay = dayjs(now).subtract(DAYS_TO_CLAIM, "day");
  for (const { id: claimId, opened, outcome } of getSavedClaims(state)) {
    if (outcome || !dayjs(opened).isBefore(firstDay, "day")) continue;
    store.dispatch(removeClaim({ claimId }));
    removePhotos(claimId);
  }
}
