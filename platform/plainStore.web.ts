import { BrowserStorage } from "./browserStorage";
import { quiet } from "./quiet";
import { onReset, record } from "./simulator";

const storage = new BrowserStorage(() => "vimo/plain/");
onReset(() => storage.clear());

async function run<T>(name: string, args: string[], step: () => T): Promise<T> {
  record("plainStore", name, ...args);
  return step();
}

export const get = (key: string): Promise<string | null> => quiet(run("get", [key], () => storage.get(key)));
export const set = (key: string, text: string): Promise<void> => quiet(run("set", [key], () => storage.set(key, text)));
export const remove = (key: string): Promise<void> => quiet(run("remove", [key], () => storage.remove(key)));
export const keys = (): Promise<readonly string[]> => quiet(run("keys", [], () => storage.keys()));
