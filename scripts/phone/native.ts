// Simulates the phone's native side, in memory, for tests that end in `.phone.test`. Everything above it is real: our
// own files, the packages and React Native.
//
//   simulate({ "ExpoLocalAuthentication.authenticateAsync": { success: false, error: "lockout" } });
//   emit("keyboardDidShow", { endCoordinates: { height: 300 } });
//   calls("ExpoClipboard.setStringAsync");
//
// If a package needs a module that is missing in `modules.ts`, its import fails and names the module. Add it there.
export { emit } from "./events";

import { emptyPhone, expoModules, otherModules } from "./modules";

/** "<module>.<function>", then its arguments. */
export type Call = [name: string, ...args: unknown[]];

const known = new Set<string>();
let replacements = new Map<string, unknown>();
let recorded: Call[] = [];

/**
 * Changes what native functions do until the test ends. Each key is a function's name. If the value is a function, it
 * runs instead. If it's an error, the native function rejects with it. It resolves with any other value.
 */
export function simulate(next: Record<string, unknown>): void {
  for (const [name, replacement] of Object.entries(next)) {
    if (!known.has(name)) throw new Error(`The phone has no function ${name}`);
    replacements.set(name, replacement);
  }
}

/** Returns the calls of native functions, oldest first. With a name, only those of that function. */
export const calls = (name?: string): Call[] => (name ? recorded.filter(([called]) => called === name) : recorded);

/** Resets the phone: removes its stored data, the recorded calls, and what `simulate` has changed. */
export function resetPhone(): void {
  replacements = new Map();
  recorded = [];
  emptyPhone();
}

/** Records a command to a native view, such as "RNCWebView.reload". */
export function recordViewCommand(
  view: { constructor: { displayName?: string } },
  command: string,
  args: unknown[],
): void {
  recorded.push([`${view.constructor.displayName}.${command}`, ...args]);
}

type AnyFunction = (...args: unknown[]) => unknown;

/** Returns false for functions that React Native calls by itself, at any time. `calls` doesn't contain them. */
const isAppCall = (name: string) => !/\.(getConstants|getCurrentAppState)$/.test(name);

function makeReplaceable(name: string, usual: AnyFunction): AnyFunction {
  known.add(name);
  return (...args) => {
    if (isAppCall(name)) recorded.push([name, ...args]);
    const replacement = replacements.has(name) ? replacements.get(name) : usual;
    if (typeof replacement === "function") return replacement(...args);
    return replacement instanceof Error ? Promise.reject(replacement) : Promise.resolve(replacement);
  };
}

const isClass = (name: string) => /^[A-Z]/.test(name);

/**
 * Builds a module whose functions look for a replacement at each call. `simulate` can't replace the module or its
 * functions themselves, since packages keep references to them.
 */
function buildModule(name: string, members: Record<string, unknown>): object {
  const entries = Object.entries(members).map(([key, member]) => {
    const isFunction = typeof member === "function" && !isClass(key);
    return [key, isFunction ? makeReplaceable(`${name}.${key}`, member as AnyFunction) : member];
  });
  const more = { __expo_module_name__: name, removeListeners: () => undefined };
  return Object.assign(new globalThis.expo.NativeModule(), more, Object.fromEntries(entries));
}

const buildAll = (modules: Record<string, Record<string, unknown>>) =>
  new Map(Object.entries(modules).map(([name, members]) => [name, buildModule(name, members)]));

/** Installs the modules where packages look for them. */
export function installPhone(): void {
  globalThis.expo.modules = Object.fromEntries(buildAll(expoModules));
  const others = buildAll(otherModules);
  Object.assign(globalThis, { __turboModuleProxy: (name: string) => others.get(name) });
  resetPhone();
}
