import {
  FETCH_USER_CONFIG_FROM_SERVER_REQUEST,
  FETCH_USER_CONFIG_REQUEST,
  LOAD_USER_CONFIG,
  POLICY_FOUND,
} from "@/framework/actionTypes";
import { store } from "@/framework/store/storeIndex";
import { clearCachePostLogin } from "@/src/shared/identity/actions/authActions";

/** Drops the stored copy of the customer's configuration, fetches it and builds the app from it. */
export function reloadPostLogin(): void {
  store.dispatch(clearCachePostLogin());
  store.dispatch({ type: POLICY_FOUND });
  store.dispatch({ type: FETCH_USER_CONFIG_REQUEST });
  store.dispatch({ type: FETCH_USER_CONFIG_FROM_SERVER_REQUEST, payload: { forceUpdate: true } });
  store.dispatch({ type: LOAD_USER_CONFIG });
}
