import { CLEAR_PERSISTED_DATA, CLEAR_PERSISTED_DATA_FOR_REINSTALL, SIGN_OUT } from "../actionTypes";
import { setIsRequestedOSNotification, setRequestNotificationPermissionTimestamp } from "./appActions";
import { appReducer } from "./appReducer";
import { AppInitialState } from "./initialStates";
import { startAppFailure } from "./stateActions";

const asked = { isRequestedOSNotification: true, requestNotificationPermissionTimestamp: "2024-01-01T00:00:00.000Z" };

test.each([
  [SIGN_OUT, { ...AppInitialState, ...asked }],
  [CLEAR_PERSISTED_DATA, { ...AppInitialState, ...asked }],
  [CLEAR_PERSISTED_DATA_FOR_REINSTALL, AppInitialState],
])("the record of permission questions after %s", (type, remains) => {
  const used = [
    setIsRequestedOSNotification(true),
    setRequestNotificationPermissionTimestamp(asked.requestNotificationPermissionTimestamp),
    startAppFailure({ error: "no configuration" }),
  ].reduce(appReducer, AppInitialState);
  expect(used.appStartError).toEqual({ type: "START_APP_FAILURE", payload: { error: "no configuration" } });
  expect(appReducer(used, { type })).toStrictEqual(remains);
});
