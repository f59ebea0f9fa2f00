import { markHandled } from "../markHandled";
import { onReset, recordCall } from "../simulator";
import { BrowserStorage } from "./browserStorage";

const storage = new BrowserStorage(() => "vimo/plain/");
onReset(() => storage.clear());

async function run<T>(name: string, args: string[], step: () => T): Promise<T> {
  recordCall("plainStore", name, ...args);
  return step();
}

export const get = (key: string): Promise<string | null> => markHandled(run("get", [key], () => storage.get(key)));
export const set = (key: string, text: string): Promise<void> =>
  markHandled(run("set", [key], () => storage.set(key, text)));
export const remove = (key: string): Promise<void> => markHandled(run("remove", [key], () => storage.remove(key)));
export const keys = (): Promise<readonly string[]> => markHandled(run("keys", [], () => storage.keys()));
