// What unit tests of requests share: a customer who has signed in at the sandbox, and a clock that they set.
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

export function configure(settings: Settings): void {
  for (const name of Object.keys(features) as (keyof Settings)[]) {
    store.dispatch(features[name].appendServerConfig(settings[name] ?? {}));
  }
}

/** The features that requests need, with the sandbox's settings. Nobody is signed in. */
export async function openApp(): Promise<void> {
  resetForTests();
  await connectSandbox();
  registerPersistedReducer();
  login.init();
  // Its operations are enough: nobody goes on from the sign-in.
  store.dispatch(END);
  reducerRegistry.register("system", "config", system.configReducer);
  reducerRegistry.replaceReducers();
  const { moduleConfig } = (await readSandbox("/api/app-info?configuration=samples")) as {
    moduleConfig: { modules: Settings };
  };
  configure(moduleConfig.modules);
}

let signIns = 0;

/** Codes that the sandbox takes for a new sign-in. */
export function newCodes(loginId = "taiman.chan@example.com"): [main: string, further: Record<string, string>] {
  signIns += 1;
  const code = `${loginId}:${signIns}`;
  return [code, { tivara: code, wellness: code }];
}

export async function signIn(): Promise<void> {
  await openApp();
  await requestToken(...newCodes());
  while (getAdditionalAccessTokens(store.getState()).length < 2) await new Promise((resolve) => setTimeout(resolve));
}

let start = 0;

/** From now on time stands still, but for `pass`. Earlier requests don't count any more. */
export function startClock(secondsLater = 0): void {
  // One millisecond on, or the last requests would seem to come now.
  start = Date.now() + secondsLater * 1000 + 1;
  jest.useFakeTimers({ now: start });
}

/** In small steps, so that replies arrive between them. */
export async function pass(seconds: number): Promise<void> {
  for (let step = 0; step < seconds * 10; step += 1) await jest.advanceTimersByTimeAsync(100);
}

/** The seconds at which requests arrived at the sandbox since the clock was started. */
export async function arrivals(path: RegExp): Promise<number[]> {
  const requests = (await readSandbox("/sandbox/requests")) as { path: string; time: number }[];
  const wanted = requests.filter((request) => path.test(request.path) && request.time >= start);
  return wanted.map(({ time }) => Math.floor((time - start) / 1000));
}

/** The value or the failure. */
export const settled = (call: Promise<unknown>): Promise<unknown> => call.catch((failure: unknown) => failure);
