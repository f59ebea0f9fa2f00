// Reports the app's state (active, inactive, background) and the network to the store, until the process ends.
import { APP_INIT, LOAD_DEVICE_INFO } from "@/framework/actionTypes";
import { actionRegistry } from "@/framework/registries";
import type { store as Store } from "@/framework/store/storeIndex";
import { fetchSystemStatusRequest } from "@/framework/system/appActions";
import { isAndroidBackToExit } from "@/framework/system/moduleConfigSelectors";
import {
  appStateBackground,
  appStateForeground,
  updateSystemConnectionType,
  updateSystemIsConnected,
} from "@/framework/system/systemActions";
import { getAppInitDone, getBackgroundTime, getPassedPasscode } from "@/framework/system/systemSelectors";
import { type AppState, appState, onAppState } from "@/platform/device/appState";
import { os } from "@/platform/device/os";
import { type Network, onNetwork } from "@/platform/http/network";
import { isRecent } from "@/platform/isRecent";

/** Android: a picker or a permission dialog sends the app to the background, too. Shorter absences are ignored. */
const MIN_ABSENCE_MS = 3000;

export class PhoneReports {
  /**
   * The last reported state. iOS calls an app inactive while it opens. Here that counts as active, because otherwise
   * the next report would look like a return to the app.
   */
  private appState: AppState = appState() === "background" ? "background" : "active";

  constructor(private readonly store: typeof Store) {
    onAppState((next) => this.handleAppStateChange(next));
    onNetwork((network) => this.handleConnectivityChange(network));
  }

  private handleAppStateChange(next: AppState): void {
    const now = Date.now();
    const previous = this.appState;
    this.appState = next;
    if (next === "active" && (previous === "inactive" || previous === "background")) this.handleReturn(now);
    if (next === "background" && (previous === "inactive" || previous === "active")) {
      this.store.dispatch(appStateBackground(now));
    }
  }

  private handleReturn(now: number): void {
    const { dispatch, getState } = this.store;
    const state = getState();
    if (os() === "ios" && !getAppInitDone(state) && !getPassedPasscode(state)) dispatch({ type: APP_INIT });

    const backgroundTime = getBackgroundTime(state);
    const wasAway = backgroundTime !== null && !isRecent(backgroundTime, MIN_ABSENCE_MS);
    if (os() === "android" && !wasAway && !isAndroidBackToExit(state)) return;
    dispatch({ type: LOAD_DEVICE_INFO });
    actionRegistry.getActionByName("onUpdateSystemIsConnected")?.(dispatch);
    dispatch(fetchSystemStatusRequest());
    dispatch(appStateForeground(now));
  }

  private handleConnectivityChange({ isConnected, type }: Network): void {
    this.store.dispatch(updateSystemIsConnected(isConnected));
    this.store.dispatch(updateSystemConnectionType(type));
  }
}
