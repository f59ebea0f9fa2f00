import { HIDE_PASSCODE, PASSCODE_NOT_PASS } from "@/framework/actionTypes";
import { store } from "@/framework/store/storeIndex";
import { appStart } from "@/framework/system/appActions";

/** Locks the app. It starts again without tabs, from the configuration in the state. */
export function showPasscode(): void {
  store.dispatch({ type: PASSCODE_NOT_PASS });
  store.dispatch(appStart({ useAppConfigFromState: true, clearBottomTabs: true }));
}

export function hidePasscode(): void {
  store.dispatch({ type: HIDE_PASSCODE });
}
