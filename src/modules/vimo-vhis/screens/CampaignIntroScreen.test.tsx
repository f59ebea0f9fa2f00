// How the customer leaves the introduction.
import { act, fireEvent, render, screen } from "@testing-library/react";
import { SafeAreaProvider } from "react-native-safe-area-context";
import { Provider } from "react-redux";
import { setSimpleRoot, showModal } from "@/framework/navigation/navigationService";
import { resetForTests } from "@/framework/resetForTests";
import { store } from "@/framework/store/storeIndex";
import { currentTree, register } from "@/platform/navigation/navigation";
import { emit, simulate } from "@/platform/simulator";
import { onCloseDisclaimer } from "../actions/policyActions";
import { CampaignIntroScreen } from "./CampaignIntroScreen";

const metrics = { frame: { x: 0, y: 0, width: 390, height: 844 }, insets: { top: 0, left: 0, right: 0, bottom: 0 } };

afterEach(() => jest.restoreAllMocks());

test.each<[string, () => void]>([
  ["Close", () => fireEvent.click(screen.getByRole("button", { name: "Close" }))],
  ["the back key", () => emit({ type: "back" })],
])("%s ends the introduction, and closes the page from which it came", async (_way, leave) => {
  resetForTests();
  simulate({ device: { os: "android" } });
  for (const name of ["home", "page", "intro"]) register(name, () => () => null);
  await setSimpleRoot("home");
  for (const screenId of ["page", "intro"]) await showModal({ screenId });
  const componentId = currentTree().modals.at(-1)?.[0]?.id ?? "";
  const dispatch = jest.spyOn(store, "dispatch");
  render(
    <SafeAreaProvider initialMetrics={metrics}>
      <Provider store={store}>
        <CampaignIntroScreen isModal componentId={componentId} mergeTopNavBarOptions={() => undefined} />
      </Provider>
    </SafeAreaProvider>,
  );

  await act(async () => leave());
  expect(dispatch).toHaveBeenCalledWith(onCloseDisclaimer());
  expect(currentTree().modals).toEqual([]);
});
