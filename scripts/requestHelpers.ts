// For unit tests of requests: signs a customer in at the sandbox, and lets the test control the clock.
//
//   beforeEach(signIn);
//   beforeEach(startClock);
//   afterEach(() => jest.useRealTimers());
import { END } from "redux-saga";
import { reducerRegistry } from "@/framework/registries";
import { resetForTests } from "@/framework/resetForTests";
import { store } from "@/framework/store/storeIndex";
import { getAdditionalAccessTokens } from "@/net/auth/authSelectors";
import { requestToken } from "@/net/auth/requestToken";
import * as system from "@/src/modules/main/definition";
import * as login from "@/src/modules/vimo-login";
import { registerPersistedReducer } from "@/src/modules/vimo-login/persistedReducer";
import { connectSandbox, readSandbox } from "./connectSandbox";

const features = { system, "vimo-login": login };
type Settings = { [Name in keyof typeof features]?: object };

export function applySettings(settings: Settings): void {
  for (const name of Object.keys(features) as (keyof Settings)[]) {
    store.dispatch(features[name].appendServerConfig(settings[name] ?? {}));
  }
}

/** Loads the features that requests need, with the sandbox's settings. Nobody is signed in yet. */
export async function startSignedOut(): Promise<void> {
  resetForTests();
  await connectSandbox();
  registerPersistedReducer();
  login.init();
  // Ends the login feature's sagas, which would open the next screens after a sign-in.
  store.dispatch(END);
  reducerRegistry.register("system", "config", system.configReducer);
  reducerRegistry.replaceReducers();
  const { moduleConfig } = (await readSandbox("/api/app-info?configuration=samples")) as {
    moduleConfig: { modules: Settings };
  };
  applySettings(moduleConfig.modules);
}

let signIns = 0;

/** Returns codes that the sandbox accepts for a new sign-in. */
export function newSignInCodes(loginId = "taiman.chan@example.com"): [main: string, further: Record<string, string>] {
  signIns += 1;
  const code = `${loginId}:${signIns}`;
  return [code, { tivara: code, wellness: code }];
}

export async function signIn(): Promise<void> {
  await startSignedOut();
  await requestToken(...newSignInCodes());
  while (getAdditionalAccessTokens(store.getState()).length < 2) await new Promise((resolve) => setTimeout(resolve));
}

let start = 0;

/** Stops the clock, so that only `passTime` moves it. `requestTimes` counts the seconds from this moment. */
export function startClock(secondsLater = 0): void {
  // Adds 1 ms, so that `requestTimes` leaves out requests that arrived in this very millisecond.
  start = Date.now() + secondsLater * 1000 + 1;
  jest.useFakeTimers({ now: start });
}

/** Moves the clock in small steps, so that responses can arrive in between. */
export async function passTime(seconds: number): Promise<void> {
  for (let step = 0; step < seconds * 10; step += 1) await jest.advanceTimersByTimeAsync(100);
}

/** Resolves with the times at which matching requests reached the sandbox, in whole seconds since `startClock`. */
export async function requestTimes(path: RegExp): Promise<number[]> {
  const requests = (await readSandbox("/sandbox/requests")) as { path: string; time: number }[];
  const wanted = requests.filter((request) => path.test(request.path) && request.time >= start);
  return wanted.map(({ time }) => Math.floor((time - start) / 1000));
}

/** Resolves with the value or the error. */
export const resultOrError = (call: Promise<unknown>): Promise<unknown> => call.catch((failure: unknown) => failure);
