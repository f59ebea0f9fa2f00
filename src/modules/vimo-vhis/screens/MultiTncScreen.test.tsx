// Tests when the customer can continue from the terms, and which link opens then.
import { fireEvent, render, screen, waitFor } from "@testing-library/react";
import { SafeAreaProvider } from "react-native-safe-area-context";
import { Provider } from "react-redux";
import { reducerRegistry } from "@/framework/registries";
import { resetForTests } from "@/framework/resetForTests";
import { store } from "@/framework/store/storeIndex";
import { calls, simulate } from "@/platform/simulator";
import { appendServerConfig, configReducer } from "../definition";
import { MultiTncScreen } from "./MultiTncScreen";

// Icon fonts only load through the bundler.
jest.mock("@/src/components/IconsSelector", () => ({ IconsSelector: () => null }));

const text = (en: string) => ({ en });
const acceptLink = { host: "vimo-vhis", pathname: "/disclaimer/put", query: { policyNumbers: "${policyNumber}" } };

const metrics = { frame: { x: 0, y: 0, width: 390, height: 844 }, insets: { top: 0, left: 0, right: 0, bottom: 0 } };

function show(deepLink: object | undefined, disclaimers: object): void {
  resetForTests();
  reducerRegistry.register("vimo-vhis", "config", configReducer);
  reducerRegistry.replaceReducers();
  const checkboxes = ["a", "b", "other"].map((tncId) => ({
    tncId,
    label: text(`Accept ${tncId}`),
    title: text("Terms"),
  }));
  store.dispatch(appendServerConfig({ multiTnc: { checkboxes, buttons: [{ label: text("Go on"), deepLink }] } }));
  render(
    <SafeAreaProvider initialMetrics={metrics}>
      <Provider store={store}>
        <MultiTncScreen
          componentId="Modal1"
          mergeTopNavBarOptions={() => undefined}
          disclaimers={disclaimers as Record<string, unknown>}
          policyNumber="1&2"
        />
      </Provider>
    </SafeAreaProvider>,
  );
}

const button = () => screen.getByRole("button", { name: "GO ON" });
const isOff = () => button().getAttribute("aria-disabled") === "true" || button().hasAttribute("disabled");
const boxes = () => screen.queryAllByRole("checkbox");

test("all requested terms must be ticked, and the link gets the policy", async () => {
  show(acceptLink, { a: {}, b: {} });
  expect(boxes()).toHaveLength(2);
  for (const box of boxes()) {
    expect(isOff()).toBe(true);
    fireEvent.click(box);
  }
  expect(isOff()).toBe(false);
  fireEvent.click(button());
  await waitFor(() =>
    expect(calls("links").at(-1)?.args[0]).toContain("disclaimer/put?policyNumbers=1%262&modalComponentId=Modal1"),
  );
  expect(isOff()).toBe(true);
});

test.each([
  ["without terms", {}],
  ["with terms that have no checkbox", { a: {}, unknown: {} }],
])("%s, the customer can't continue", (_what, disclaimers) => {
  show(acceptLink, disclaimers);
  for (const box of boxes()) fireEvent.click(box);
  expect(isOff()).toBe(true);
});

test("a button works again if its link can't be opened", async () => {
  show(acceptLink, { a: {} });
  simulate({ links: { missingApps: ["vivuzizersit"] } });
  fireEvent.click(boxes()[0] as HTMLElement);
  fireEvent.click(button());
  await waitFor(() => expect(isOff()).toBe(false));
  expect(calls("links").filter(({ name }) => name === "openUrl")).toEqual([]);
});
