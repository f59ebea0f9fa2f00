import { cleanup, fireEvent, render, screen } from "@testing-library/react";
import { Provider } from "react-redux";
import { reducerRegistry } from "@/framework/registries";
import { persistedReducerName } from "@/framework/store/savedState";
import { store } from "@/framework/store/storeIndex";
import type { AlertOptions } from "@/platform/dialogs/dialogs";
import { calls } from "@/platform/simulator";
import { prepare, sent } from "@/src/modules/main/testPhone";
import { VhisTestSection } from "./VhisTestSection";

function renderSection(aktivoDebugInSetting: boolean): void {
  prepare();
  reducerRegistry.register("aktivo-onboarding", "config", () => ({ aktivoDebugInSetting }));
  reducerRegistry.register(persistedReducerName, "aktivoPersist", () => ({ aktivoUserId: "AK-1", lastSyncTime: "" }));
  reducerRegistry.replaceReducers();
  render(<VhisTestSection />, { wrapper: ({ children }) => <Provider store={store}>{children}</Provider> });
  sent.length = 0;
}
const press = (name: RegExp) => fireEvent.click(screen.getByRole("button", { name }));

afterEach(() => {
  cleanup();
  jest.restoreAllMocks();
});

test("customers don't see the buttons for testers", () => {
  renderSection(false);
  expect(screen.queryAllByRole("button")).toEqual([]);
});

test("testers can show and delete what is stored", () => {
  renderSection(true);
  press(/^Get Current VHIS/);
  press(/^Get Current Persist/);
  expect(calls("dialogs").map(({ args }) => (args[0] as AlertOptions).message)).toEqual([
    "{}",
    "persistAktivoUserId: AK-1",
  ]);
  press(/^Clear jovGoalDisclaimer/);
  press(/^Clear Tracker Page/);
  expect(sent.map((action) => [action.type.split("/").at(-1), "custKey" in action && action.custKey])).toEqual([
    ["RESET_VHIS_DISCLAIM_STATE_REQUEST", false],
    ["RESET_MULE_CUST_STATE_REQUEST", "jovGoalAlertKey"],
    ["RESET_MULE_CUST_STATE_REQUEST", "nonJovGoalAlertKey"],
    ["RESET_MULE_CUST_STATE_REQUEST", "externalRedirectAlertKey"],
  ]);
});
