// The phone below the packages, in memory, for tests that end in `.phone.test`. Above it all is real: our own files,
// the packages and React Native.
//
//   simulate({ "ExpoLocalAuthentication.authenticateAsync": { success: false, error: "lockout" } });
//   emit("keyboardDidShow", { endCoordinates: { height: 300 } });
//   calls("ExpoClipboard.setStringAsync");
//
// A package that needs another module than those in `modules.ts` says so when it's imported. Add it there.
export { emit } from "./events";

import { emptyPhone, expoModules, otherModules } from "./modules";

/** "<module>.<function>" and its arguments. */
export type Call = [name: string, ...args: unknown[]];

const known = new Set<string>();
let answers = new Map<string, unknown>();
let recorded: Call[] = [];

/**
 * What functions do in place of the usual until the test ends: a value is what they resolve with, an error what they
 * reject with. A function runs in their place.
 */
export function simulate(next: Record<string, unknown>): void {
  for (const [name, answer] of Object.entries(next)) {
    if (!known.has(name)) throw new Error(`The phone has no function ${name}`);
    answers.set(name, answer);
  }
}

/** What was asked of the phone, oldest first. Of one function, when it's named. */
export const calls = (name?: string): Call[] => (name ? recorded.filter(([called]) => called === name) : recorded);

/** As it comes out of the box. */
export function resetPhone(): void {
  answers = new Map();
  recorded = [];
  emptyPhone();
}

/** A view of the system's is told something, such as "RNCWebView.reload". */
export function commandView(view: { constructor: { displayName?: string } }, command: string, args: unknown[]): void {
  recorded.push([`${view.constructor.displayName}.${command}`, ...args]);
}

type AnyFunction = (...args: unknown[]) => unknown;

/** What React Native reads once in a process, at any time, is nothing that the app asks. */
const isAsked = (name: string) => !/\.(getConstants|getCurrentAppState)$/.test(name);

function playable(name: string, usual: AnyFunction): AnyFunction {
  known.add(name);
  return (...args) => {
    if (isAsked(name)) recorded.push([name, ...args]);
    const answer = answers.has(name) ? answers.get(name) : usual;
    if (typeof answer === "function") return answer(...args);
    return answer instanceof Error ? Promise.reject(answer) : Promise.resolve(answer);
  };
}

const isClass = (name: string) => /^[A-Z]/.test(name);

/** Packages keep the module, and some keep its functions. So these stay the same, whatever they are told to do. */
function built(name: string, members: Record<string, unknown>): object {
  const entries = Object.entries(members).map(([key, member]) => {
    const isFunction = typeof member === "function" && !isClass(key);
    return [key, isFunction ? playable(`${name}.${key}`, member as AnyFunction) : member];
  });
  const more = { __expo_module_name__: name, removeListeners: () => undefined };
  return Object.assign(new globalThis.expo.NativeModule(), more, Object.fromEntries(entries));
}

const buildAll = (modules: Record<string, Record<string, unknown>>) =>
  new Map(Object.entries(modules).map(([name, members]) => [name, built(name, members)]));

/** Where the packages look for their modules. */
export function installPhone(): void {
  globalThis.expo.modules = Object.fromEntries(buildAll(expoModules));
  const others = buildAll(otherModules);
  Object.assign(globalThis, { __turboModuleProxy: (name: string) => others.get(name) });
  resetPhone();
}
