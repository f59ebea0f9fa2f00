// The logic of the settings screen.
import { useEffect } from "react";
import { useDispatch, useSelector } from "react-redux";
import { mergeOptions, pop } from "@/framework/navigation/navigationService";
import { useScreenEvents } from "@/framework/navigation/useScreenEvents";
import type { RootState } from "@/framework/state";
import { store } from "@/framework/store/storeIndex";
import { getLanguage } from "@/framework/system/getLanguage";
import { deepLinkFormat } from "@/net/deepLinkFormat";
import { onAppState } from "@/platform/device/appState";
import { os } from "@/platform/device/os";
import * as tracker from "@/platform/vendors/tracker";
import * as selectors from "@/src/shared/tracker/selectors";
import type { TrackerDevice } from "@/src/shared/tracker/types";
import { openIfPossible } from "@/src/utils/openIfPossible";
import * as actions from "./actions/aktivoActions";
import { deeplinkToAktivoErrorAlert } from "./actions/deepLinkActions";
import { loadTrackerSettingPage } from "./actions/tivaraAction";

const open = (host: string) => openIfPossible(deepLinkFormat({ host: `aktivo-onboarding/${host}` }), "app");

/**
 * Android: checks again if the phone has Google Fit. A failed setup resets that, and Google Fit's row would disappear.
 */
function useGoogleFitCheck() {
  const dispatch = useDispatch();
  const isForgotten = useSelector(
    (state: RootState) => selectors.getDeviceConfig(state, "GoogleFit").isPlayStorePackageInstalled === undefined,
  );
  useEffect(() => {
    if (isForgotten && os() === "android") dispatch(actions.fetchConnectInfo());
  }, [isForgotten, dispatch]);
}

export function useTrackerSetting(componentId: string) {
  const dispatch = useDispatch();
  useGoogleFitCheck();

  useEffect(() => {
    dispatch(loadTrackerSettingPage());
    if (os() === "android") tracker.setUserLanguage(getLanguage(store.getState()) === "zh" ? "zh" : "en");
    // The customer may come back from the phone's settings, or from a partner's page in the browser.
    return onAppState(() => dispatch(actions.fetchConnectInfo()));
  }, [dispatch]);

  useScreenEvents(componentId, {
    componentDidAppear() {
      mergeOptions({ componentId }, { statusBar: { visible: true, drawBehind: true } });
      dispatch(actions.setTrackerPageComponentId({ componentId }));
      dispatch(actions.fetchConnectInfo());
    },
  });

  async function openIntroduction() {
    await pop(componentId);
    open("intro");
  }

  return {
    /**
     * Called when the customer presses a source. Connects it, or disconnects it if it's connected. If the terms aren't
     * accepted, opens the introduction, and if they aren't known, shows an error.
     */
    connect(device: TrackerDevice) {
      const state = store.getState();
      if (!selectors.areTermsKnown(state)) {
        dispatch(deeplinkToAktivoErrorAlert({ errorCode: "EXP-E01" }));
      } else if (!selectors.getAktivoAgreedTnc(state)) {
        openIntroduction();
      } else if (!selectors.getDeviceConfig(state, device).connected) {
        dispatch(actions.startConnectFlow(device, componentId));
      } else {
        dispatch(actions.disconnectDevice(device));
      }
    },
    onContinue: () => open("tracker/connect/success"),
  };
}
