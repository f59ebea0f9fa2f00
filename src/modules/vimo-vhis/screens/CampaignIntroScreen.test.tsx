// Tests how the customer leaves the introduction.
import { act, fireEvent, render, screen } from "@testing-library/react";
import { SafeAreaProvider } from "react-native-safe-area-context";
import { Provider } from "react-redux";
import { setSimpleRoot, showModal } from "@/framework/navigation/navigationService";
import { reducerRegistry } from "@/framework/registries";
import { resetForTests } from "@/framework/resetForTests";
import { store } from "@/framework/store/storeIndex";
import { currentTree, registerScreen } from "@/platform/navigation/navigation";
import { calls, emit, simulate } from "@/platform/simulator";
import { onCloseDisclaimer } from "@/src/shared/stepBonus/actions/consentActions";
import { appendServerConfig, configReducer } from "../definition";
import { CampaignIntroScreen } from "./CampaignIntroScreen";

const metrics = { frame: { x: 0, y: 0, width: 390, height: 844 }, insets: { top: 0, left: 0, right: 0, bottom: 0 } };

afterEach(() => jest.restoreAllMocks());

async function show(): Promise<void> {
  simulate({ device: { os: "android" } });
  for (const name of ["home", "page", "intro"]) registerScreen(name, () => () => null);
  await setSimpleRoot("home");
  for (const screenId of ["page", "intro"]) await showModal({ screenId });
  const componentId = currentTree().modals.at(-1)?.[0]?.id ?? "";
  render(
    <SafeAreaProvider initialMetrics={metrics}>
      <Provider store={store}>
        <CampaignIntroScreen isModal componentId={componentId} mergeTopNavBarOptions={() => undefined} />
      </Provider>
    </SafeAreaProvider>,
  );
}

test.each<[string, () => void]>([
  ["Close", () => fireEvent.click(screen.getByRole("button", { name: "Close" }))],
  ["the back button", () => emit({ type: "back" })],
])("%s closes the introduction and the page that opened it", async (_way, leave) => {
  resetForTests();
  const dispatch = jest.spyOn(store, "dispatch");
  await show();

  await act(async () => leave());
  expect(dispatch).toHaveBeenCalledWith(onCloseDisclaimer());
  expect(currentTree().modals).toEqual([]);
});

test.each([
  ["opens its link", false, 1],
  ["opens nothing if the app was locked meanwhile", true, 0],
])("a button %s", async (_what, locks, opened) => {
  resetForTests();
  let unlocked = true;
  reducerRegistry.register("system", "lock", () => ({ unlocked }));
  reducerRegistry.register("vimo-vhis", "config", configReducer);
  reducerRegistry.replaceReducers();
  const deeplink = { "multi-policy-tnc-deeplink": { host: "vimo-vhis/multi-policy-tnc" } };
  store.dispatch(appendServerConfig({ campaignIntro: { buttonGetStart: { en: "Get started" } }, deeplink }));
  await show();
  fireEvent.click(screen.getByRole("button", { name: "Get started" }));
  if (locks) {
    unlocked = false;
    store.dispatch({ type: "PASSCODE_NOT_PASS" });
  }
  await act(() => new Promise((resolve) => setTimeout(resolve, 1200)));
  expect(calls("links")).toHaveLength(opened);
});
