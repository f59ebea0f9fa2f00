import dayjs from "dayjs";
import { store } from "@/framework/store/storeIndex";
import { getTokenFetchTime } from "@/net/auth/authSelectors";
import { getSavedClaims } from "@/src/shared/policies/group/selectors";
import { removeClaim } from "../actions/claimActions";
import { DAYS_TO_CLAIM } from "./consultationDays";
import { removePhotos } from "./photoFiles";

/**
 * Deletes claims that the customer last opened more than `DAYS_TO_CLAIM` days ago, since it's too late to send them.
 * Customers can't delete a claim themselves once its policy has left their list. Keeps claims with an unread outcome.
 * Called at each launch.
 *
 * Counts back from the time of the last token, or from now if that is earlier. If the phone's clock is months ahead,
 * yesterday's claims would look old. But with a wrong clock the phone can't reach the insurer, so it gets no token with
 * the wrong time.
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
