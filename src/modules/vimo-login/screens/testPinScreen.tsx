// For tests: a phone with a signed-in customer and a PIN screen, and functions that press its keys.
import { act, cleanup, fireEvent, render, screen, waitFor } from "@testing-library/react";
import { Provider } from "react-redux";
import { registerComponentsWithRedux, setSimpleRoot } from "@/framework/navigation/navigationService";
import type { ScreenComponent } from "@/framework/navigation/screenInfo";
import { reducerRegistry } from "@/framework/registries";
import { resetForTests } from "@/framework/resetForTests";
import { persistStore, store } from "@/framework/store/storeIndex";
import { systemReducer } from "@/framework/system/systemReducer";
import { fetchAccessTokenSuccess } from "@/net/auth/tokenActions";
import type { TokenRecord } from "@/net/auth/types";
import { WindowProvider } from "@/platform/device/os";
import { PanelHost } from "@/platform/host/PanelHost";
import { NavigationHost } from "@/platform/navigation/NavigationHost";
import { updateAuthPasscode } from "@/src/shared/identity/actions/authActions";
import { createPasscodeRecord } from "@/src/shared/identity/passcode/passcodeHash";
import { appendServerConfig, configReducer } from "../definition";
import { registerPersistedReducer } from "../persistedReducer";

export const RIGHT = "246813";
export const WRONG = "246814";

/** All actions since the screen was shown, the oldest first, without those of the storage. */
export const sent: { type: string; payload?: unknown }[] = [];
export const sentTypes = () => sent.map(({ type }) => type.split("/").at(-1));

const token: TokenRecord = {
  token: "t",
  refreshToken: "r",
  expiresIn: 900,
  refreshTokenExpiresIn: 9000,
  fetchTime: "",
};

const { dispatch } = store;

/** Launches the app. A second call in a test simulates the next launch, which restores the saved state. */
export async function launch(maxRetry?: number): Promise<void> {
  cleanup();
  resetForTests();
  jest.spyOn(store, "dispatch").mockImplementation((action) => {
    if (!action.type.startsWith("persist/")) sent.push(action);
    return dispatch(action);
  });
  registerPersistedReducer();
  reducerRegistry.register("vimo-login", "config", configReducer);
  reducerRegistry.register("system", "system", systemReducer);
  reducerRegistry.replaceReducers();
  await persistStore();
  store.dispatch(appendServerConfig({ localAuth: { passcode: { maxRetry } } }));
  store.dispatch(fetchAccessTokenSuccess(token));
}

export const setPasscode = async () => store.dispatch(updateAuthPasscode(await createPasscodeRecord(RIGHT)));

export const register = (component: ScreenComponent) =>
  registerComponentsWithRedux(new Map([[component.screenId, { component }]]));

export async function show(component: ScreenComponent): Promise<void> {
  register(component);
  render(
    <Provider store={store}>
      <WindowProvider>
        <NavigationHost>{null}</NavigationHost>
        <PanelHost />
      </WindowProvider>
    </Provider>,
  );
  await act(() => setSimpleRoot(component.screenId));
  sent.length = 0;
}

export const press = (label: string) => fireEvent.click(screen.getByLabelText(label));
export const enter = (passcode: string) => [...passcode].forEach(press);

/** Enters a wrong PIN and waits for the text. The keys don't respond while an entry is checked. */
export async function enterWrong(text: string | RegExp): Promise<void> {
  enter(WRONG);
  await waitFor(() => screen.getByText(text));
}
