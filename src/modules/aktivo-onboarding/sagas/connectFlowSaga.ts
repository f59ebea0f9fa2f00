// Connects the source that the customer has pressed. First offers to disconnect the other watch, and shows the tutorial
// if the customer hasn't read it.
import { call, put, select } from "typed-redux-saga";
import { navigate } from "@/framework/navigation/navigationService";
import type { ScreenComponent } from "@/framework/navigation/screenInfo";
import type { RootState } from "@/framework/state";
import { os } from "@/platform/device/os";
import { getReadState } from "@/src/shared/customer/selectors";
import { getTrackerTutorials, getTrackerTutorialsDeviceReadCustKey } from "@/src/shared/tracker/configSelectors";
import type { TrackerDevice, TrackerTutorial } from "@/src/shared/tracker/types";
import { connectDevice, type startConnectFlow } from "../actions/aktivoActions";
import { showThirdPartyPopup } from "../actions/modalAction";
import * as screens from "../screens";
import { connectRequestSaga } from "./connectSaga";
import { disconnectOtherWatch } from "./disconnectSaga";

const tutorialScreens: Partial<Record<TrackerDevice, ScreenComponent>> = {
  AppleHealth: screens.trackerAppleHealthTutorialScreen,
  GoogleFit: screens.trackerGoogleFitTutorialScreen,
  Fitbit: screens.trackerFitbitTutorialScreen,
  Garmin: screens.trackerGarminTutorialScreen,
};

function isRead(state: RootState, key: string): boolean {
  return getReadState(state).some(
    (entry) => typeof entry === "object" && entry.id === key && Boolean(entry.clickCount),
  );
}

/** Returns undefined if the source has no tutorial, or the customer has read it. */
function* findTutorialScreen(device: TrackerDevice) {
  const readKey = yield* select(getTrackerTutorialsDeviceReadCustKey, device);
  if (!readKey || (yield* select(isRead, readKey))) return undefined;
  return tutorialScreens[device];
}

export function* startConnectFlowSaga({ payload }: ReturnType<typeof startConnectFlow>) {
  const { device, componentId } = payload ?? {};
  if (!device || !(yield* disconnectOtherWatch(device))) return;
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
