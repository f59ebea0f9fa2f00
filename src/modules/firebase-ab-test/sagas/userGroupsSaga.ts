import { takeLatest } from "typed-redux-saga";
import { setUserProperty } from "@/platform/vendors/analytics";
import { updateGaGroupId } from "../actions/configActions";

function sendGroups({ payload }: ReturnType<typeof updateGaGroupId>): void {
  setUserProperty("custom_group_id", payload.groupIdsStr);
}

/** Sends the groups that a tester has chosen to analytics. */
export function* userGroupsSaga() {
  yield* takeLatest(updateGaGroupId, sendGroups);
}
