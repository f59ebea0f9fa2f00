import { act, fireEvent, render, screen } from "@testing-library/react";
import { Provider } from "react-redux";
import { APP_START_COMPLETED, SIGN_OUT } from "@/framework/actionTypes";
import { loadModules, setModuleList } from "@/framework/loadModules";
import { reducerRegistry, settingComponentRegistry } from "@/framework/registries";
import { resetForTests } from "@/framework/resetForTests";
import { store } from "@/framework/store/storeIndex";
import { calls, simulate } from "@/platform/simulator";
import { connectSandbox, simulateFault } from "@/scripts/connectSandbox";
import {
  getRemoteConfigsByKey,
  getRemoteConfigsInStr,
  getUserGroupIdsStr,
} from "@/src/shared/analytics/experimentSelectors";
import { moduleList } from "../moduleList";
import { fetchRemoteConfigDebugStart } from "./actions/configActions";

const dispatch = async (type: string) => {
  store.dispatch({ type });
  await new Promise((resolve) => setTimeout(resolve, 30));
};
const load = () => loadModules({ modules: { "firebase-ab-test": {} } });
const parameters = () => getRemoteConfigsInStr(store.getState());

beforeEach(async () => {
  resetForTests();
  setModuleList(moduleList);
  await connectSandbox();
});

test("each start fetches the parameters, and a failure keeps the last ones", async () => {
  await load();
  expect(getRemoteConfigsByKey(store.getState(), "home_offers")).toBe("");
  await dispatch(APP_START_COMPLETED);
  expect(parameters()).toBe("home_offers:baseline,chat_greeting:variant_a,VariantTestID:variantTestA");
  expect(getRemoteConfigsByKey(store.getState(), "home_offers")).toBe("baseline");

  await simulateFault({ route: "/phone/remoteConfig", status: 500 });
  await dispatch(fetchRemoteConfigDebugStart.type);
  expect(calls("remoteConfig").map(({ args }) => args)).toEqual([[3600], [0]]);
  expect(parameters()).toBe("home_offers:baseline,chat_greeting:variant_a,VariantTestID:variantTestA");
  await dispatch(SIGN_OUT);
  expect(parameters()).toBe("");
});

test("builds without A/B tests don't have the feature", async () => {
  simulate({ buildSettings: { IS_ENABLE_AB_TEST: "TRUE" } });
  await load();
  await dispatch(APP_START_COMPLETED);
  expect([calls("remoteConfig"), settingComponentRegistry.render({})]).toEqual([[], null]);
});

describe("the settings' rows for testers", () => {
  const press = (name: string, answer = 0) => {
    simulate({ dialogs: { alert: answer } });
    fireEvent.click(screen.getByText(name));
    return calls("dialogs").at(-1)?.args[0] as { title: string; message: string };
  };
  const draw = async (debugInSetting: boolean) => {
    reducerRegistry.register("vimo-home-revamp", "config", () => ({ debugInSetting }));
    await load();
    render(<Provider store={store}>{settingComponentRegistry.render({})}</Provider>);
  };

  test("are hidden from customers", async () => {
    await draw(false);
    expect(screen.queryByText("Show Remote Configs")).toBeNull();
  });

  test("show the parameters and put the tester into groups", async () => {
    await draw(true);
    expect(press("Show Remote Configs").message).toBe("Please fetch the config first.");
    await act(() => dispatch(APP_START_COMPLETED));
    expect(press("Show Remote Configs").message).toContain('"home_offers":"baseline"');

    fireEvent.change(screen.getByPlaceholderText(/Update GA Group ID/), { target: { value: "group_a" } });
    const question = 'You will update existing group id "" to group_a on GA4. Please confirm.';
    expect(press("Send to GA4", 1).message).toBe(question);
    expect(getUserGroupIdsStr(store.getState())).toBeUndefined();
    act(() => void press("Send to GA4"));
    expect(press("Show User Group Ids").message).toBe('"group_a"');
  });
});
