// For tests: the tracker and step bonus of a sample customer, connected to the sandbox.
import { waitFor } from "@testing-library/react";
import { HOME_PAGE_LOADED } from "@/framework/actionTypes";
import { reducerRegistry } from "@/framework/registries";
import type { FeatureConfig } from "@/framework/state";
import { store } from "@/framework/store/storeIndex";
import { requestToken } from "@/net/auth/requestToken";
import { duVirFetchWithToken } from "@/net/duVirFetchWithToken";
import { digest } from "@/platform/crypto/digest";
import type { OperatingSystem } from "@/platform/device/os";
import * as navigation from "@/platform/navigation/navigation";
import { calls, simulate } from "@/platform/simulator";
import * as plainStore from "@/platform/storage/plainStore";
import { readSandbox } from "@/scripts/connectSandbox";
import { newSignInCodes, startSignedOut } from "@/scripts/requestHelpers";
import { fetchCustomerSuccess } from "@/src/shared/customer/actions/customerActions";
import { moduleList } from "../moduleList";
import { phoneConnected } from "./actions/aktivoActions";
import { TRACKER_SETTING_SCREEN_NAME } from "./screenNames";

const FEATURES = ["vimo-home-revamp", "vimo-vhis", "aktivo-onboarding"];

/** The last part of each dispatched action's type. */
export const sent: string[] = [];
/** Returns the last line of each alert that the customer has seen. */
export const alerts = (): string[] =>
  calls("dialogs").map(
    ({ args }) =>
      String((args[0] as { message?: string }).message)
        .split("\n")
        .at(-1) ?? "",
  );

/** Resolves when no action has been dispatched for `ms`. A fixed wait would be too short on a busy machine. */
export async function whenIdle(ms = 50): Promise<void> {
  let before: number;
  do {
    before = sent.length;
    await new Promise((resolve) => setTimeout(resolve, ms));
  } while (sent.length !== before);
}

/** Signs a customer in. Data that earlier customers left on the phone stays there. */
export async function signInAs(loginId: string): Promise<void> {
  await requestToken(...newSignInCodes(loginId));
  const reply = await duVirFetchWithToken(`${window.location.origin}/api/user-config`, { method: "GET" });
  const { moduleConfig, consumerLogin } = (await reply.json()) as {
    moduleConfig: { modules: Record<string, FeatureConfig> };
    consumerLogin: object;
  };
  for (const name of FEATURES) {
    const { init, appendServerConfig } = moduleList.get(name)?.load() ?? {};
    init?.({});
    reducerRegistry.replaceReducers();
    if (appendServerConfig) store.dispatch(appendServerConfig(moduleConfig.modules[name]));
  }
  store.dispatch(fetchCustomerSuccess(consumerLogin));
}

/** Loads the home screen. Resolves when the customer's consents have been checked, even if that fails. */
export async function visitHome(): Promise<void> {
  sent.length = 0;
  store.dispatch({ type: HOME_PAGE_LOADED });
  await waitFor(() => expect(sent.some((type) => /^CHECK_AGREE_.*(SUCCESS|FAILURE)$/.test(type))).toBe(true), {
    timeout: 4000,
  });
}

const { dispatch } = store;

export async function begin(loginId = "85366234567", os: OperatingSystem = "ios"): Promise<void> {
  // Hides the warnings about failures that the tests simulate.
  jest.spyOn(console, "warn").mockImplementation();
  await startSignedOut();
  simulate({ device: { os } });
  moduleList.get("aktivo-onboarding")?.registerPersistedReducer?.();
  reducerRegistry.register("system", "lock", () => ({ unlocked: true }));
  jest.spyOn(store, "dispatch").mockImplementation((action) => {
    sent.push(action.type.split("/").at(-1) ?? "");
    return dispatch(action);
  });
  await signInAs(loginId);
  sent.length = 0;
}

/** Grants all permissions for steps, as if any customer had done so earlier. */
export function allowSteps(): Promise<void> {
  const allowed = { isAllowed: true, refusals: 0 };
  const all = { health: allowed, fitness: allowed, activity: allowed, googleFit: allowed };
  return plainStore.set("phone/healthPermissions", JSON.stringify(all));
}

/** Connects the phone's own source, as if the customer had done so earlier. */
export async function connectPhone(account = "AK-0005"): Promise<void> {
  await allowSteps();
  store.dispatch(phoneConnected({ owner: await digest(account) }));
}

export const SETTINGS = `aktivo-onboarding/${TRACKER_SETTING_SCREEN_NAME}`;
const HOME = "vimo-home-revamp/home";

/** Opens the home screen or the tracker's settings screen. Resolves with its id. */
export async function showPage(name: typeof HOME | typeof SETTINGS = HOME): Promise<string> {
  for (const page of [HOME, SETTINGS]) navigation.registerScreen(page, () => () => null);
  await navigation.setRoot({ stack: { children: [{ name }] } });
  return navigation.findOpenScreenId(name) ?? "";
}

interface Upload {
  userId: string;
  hours: { start: number; steps: number }[];
}

/** Resolves with all successful uploads of steps. */
export async function uploads(): Promise<Upload[]> {
  const requests = (await readSandbox("/sandbox/requests")) as { path: string; body: string; status: number }[];
  return requests
    .filter(({ path, status }) => path === "/phone/tracker/hours" && status < 300)
    .map(({ body }) => JSON.parse(body));
}
