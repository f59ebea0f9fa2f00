// From a press on a source to its connection: one partner's watch at a time, and first the tutorial.
import { call, put, select } from "typed-redux-saga";
import { navigate } from "@/framework/navigation/navigationService";
import { actionRegistry, screenRegistry } from "@/framework/registries";
import type { RootState } from "@/framework/state";
import { os } from "@/platform/os";
import { getTrackerTutorials, getTrackerTutorialsDeviceReadCustKey } from "@/src/shared/tracker/configSelectors";
import type { TrackerDevice, TrackerTutorial } from "@/src/shared/tracker/types";
import { connectDevice, type startConnectFlow } from "../actions/aktivoActions";
import { showThirdPartyPopup } from "../actions/modalAction";
import { definition } from "../definition";
import * as screens from "../screenNames";
import { connectRequestSaga } from "./connectSaga";
import { releaseRivalOf } from "./disconnectSaga";

const tutorialScreens: Partial<Record<TrackerDevice, string>> = {
  AppleHealth: screens.TRACKER_APPLE_HEALTH_TUTORIAL_SCREEN_NAME,
  GoogleFit: screens.TRACKER_GOOGLE_FIT_TUTORIAL_SCREEN_NAME,
  Fitbit: screens.TRACKER_FITBIT_TUTORIAL_SCREEN_NAME,
  Garmin: screens.TRACKER_GARMIN_CONNECT_TUTORIAL_SCREEN_NAME,
};

function isRead(state: RootState, key: string): boolean {
  const entries = actionRegistry.getActionByName("getReadState")?.(state) ?? [];
  return entries.some((entry) => typeof entry === "object" && entry.id === key && Boolean(entry.clickCount));
}

/** Nothing for a source without one, or when the customer has read it. */
function* findTutorialScreen(device: TrackerDevice) {
  const readKey = yield* select(getTrackerTutorialsDeviceReadCustKey, device);
  if (!readKey || (yield* select(isRead, readKey))) return undefined;
  return screenRegistry.getScreenByModuleScreen(definition.moduleName, tutorialScreens[device] ?? "")?.component;
}

export function* startConnectFlowSaga({ payload }: ReturnType<typeof startConnectFlow>) {
  const { device, componentId } = payload ?? {};
  if (!device || !(yield* releaseRivalOf(device))) return;
  const tutorial: TrackerTutorial | undefined = (yield* select(getTrackerTutorials))[device];
  const screen = yield* findTutorialScreen(device);
  if (screen) {
    yield* call(navigate, componentId, screen, "", { ...tutorial, device, componentId }, os() === "ios");
  } else if (tutorial?.thirdPartyAlertEnabled) {
    yield* put(showThirdPartyPopup({ device }));
  } else {
    yield* connectRequestSaga(connectDevice(device));
  }
}
