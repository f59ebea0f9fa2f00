// For tests: a phone that shows one of the system's screens, with the system's state.
import { act, render } from "@testing-library/react";
import { Provider } from "react-redux";
import { registerComponentsWithRedux, setSimpleRoot } from "@/framework/navigation/navigationService";
import type { ScreenComponent } from "@/framework/navigation/screenInfo";
import { reducerRegistry } from "@/framework/registries";
import { resetForTests } from "@/framework/resetForTests";
import { persistedReducerName } from "@/framework/store/savedState";
import { store } from "@/framework/store/storeIndex";
import { appReducer } from "@/framework/system/appReducer";
import { navigationReducer } from "@/framework/system/navigationReducer";
import { systemReducer } from "@/framework/system/systemReducer";
import { WindowProvider } from "@/platform/device/os";
import { PanelHost } from "@/platform/host/PanelHost";
import { NavigationHost } from "@/platform/navigation/NavigationHost";
import "./allTexts";

/** All actions since the screen was shown, the oldest first. */
export const sent: { type: string; payload?: unknown }[] = [];
export const countSent = (type: string) => sent.filter((action) => action.type === type).length;

const { dispatch } = store;

export function prepare(): void {
  resetForTests();
  reducerRegistry.register("system", "system", systemReducer);
  reducerRegistry.register("system", "navigation", navigationReducer);
  reducerRegistry.register(persistedReducerName, "app", appReducer);
  reducerRegistry.replaceReducers();
  jest.spyOn(store, "dispatch").mockImplementation((action) => {
    sent.push(action);
    return dispatch(action);
  });
}

/** Shows the first screen. The others can then be opened. */
export async function show(...screens: [ScreenComponent, ...ScreenComponent[]]): Promise<void> {
  registerComponentsWithRedux(new Map(screens.map((component) => [component.screenId, { component }])));
  render(
    <Provider store={store}>
      <WindowProvider>
        <NavigationHost />
        <PanelHost />
      </WindowProvider>
    </Provider>,
  );
  await act(() => setSimpleRoot(screens[0].screenId));
  sent.length = 0;
}

/** Returns false for an element in a covered screen, which is still mounted. */
export function isVisible(element: Element | null): boolean {
  if (!element) return false;
  return getComputedStyle(element).display !== "none" && (!element.parentElement || isVisible(element.parentElement));
}

/** Simulates something on the phone, and waits for promises and the navigation's events. */
export const play = (work: () => unknown) =>
  act(async () => {
    work();
    await new Promise((resolve) => setTimeout(resolve, 20));
  });
export const send = (action: { type: string; payload?: unknown }) => act(async () => void store.dispatch(action));
