// Loads the features that a configuration names.
import { loadOrThrow } from "@/platform/loadOrThrow";
import type { FeatureEntry, FeatureIndex, ModuleList } from "./featureIndex";
import { registerComponentsWithRedux } from "./navigation/navigationService";
import { reducerRegistry, screenRegistry } from "./registries";
import type { FeatureConfig } from "./state";
import { store } from "./store/storeIndex";
import { logger } from "./system/logger";
import { getModuleConfig, getModuleInit, getModules } from "./system/moduleConfigSelectors";
import type { ModuleConfig } from "./system/types";

type Config = FeatureConfig | null | undefined;

let moduleList: ModuleList = new Map();

/** Sets the list of features. The framework doesn't know them, so the system feature passes the list in. */
export function setModuleList(list: ModuleList): void {
  moduleList = list;
}

/** Calls a hook of every feature, loaded or not. */
export function runFeatureHooks(occasion: "start" | "launched"): void {
  for (const [name, entry] of moduleList) attempt(name, () => entry[occasion]?.());
}

/** Runs a feature's code. An exception doesn't affect the other features. */
function attempt(name: string, work: () => void): boolean {
  try {
    work();
    return true;
  } catch (error) {
    logger.error(`The feature ${name} is left out: ${error instanceof Error ? error.message : error}`);
    if (__DEV__) console.warn(error);
    return false;
  }
}

/** Calls the feature's `init` and registers its screens. If this fails, removes the screens and returns false. */
export function initModule(name: string, config?: Config): boolean {
  const load = () => {
    const { init } = getModuleInit(name, moduleList);
    init?.({ [name]: { config } });
    registerComponentsWithRedux(screenRegistry.getScreensByModule(name));
  };
  // `loadOrThrow`, since `init` evaluates most of the feature's files, and an error in them would end the app.
  const isReady = attempt(name, () => loadOrThrow(load));
  if (!isReady) screenRegistry.clearModule(name);
  return isReady;
}

/**
 * Evaluates the files of all features in advance, so that `init` is fast later. Pauses after each feature, so that the
 * app reacts to touches.
 */
export function prepareFeatures(): void {
  const waiting = [...moduleList];
  const next = () => {
    const [name, entry] = waiting.shift() ?? [];
    if (!name || !entry) return;
    attempt(name, () => loadOrThrow(entry.load));
    setTimeout(next, 0);
  };
  setTimeout(next, 0);
}

/** Calls all features' `onSignOut` at once. Resolves when the returned promises have settled. */
export async function runSignOutHooks(): Promise<void> {
  const runHook = async ([name, { onSignOut }]: [string, FeatureEntry]) => {
    try {
      await onSignOut?.();
    } catch (error) {
      logger.error(`The sign-out of ${name} failed: ${error instanceof Error ? error.message : error}`);
    }
  };
  await Promise.all([...moduleList].map(runHook));
}

/** Adds the features' warnings to a text that asks the customer to confirm a sign-out, or explains one. */
export function addSignOutWarnings(question: string): string {
  const sentences = [question];
  for (const [name, { signOutWarning }] of moduleList) {
    attempt(name, () => {
      const sentence = signOutWarning?.();
      if (sentence) sentences.push(sentence);
    });
  }
  return sentences.join("\n\n");
}

/** Features that must work from the launch on, whatever the configuration contains. */
const FIRST_FEATURES = ["privacy-snapshot", "google-analytics", "qualtrics-analytics"];

/** Returns a configuration with `FIRST_FEATURES` and their initial settings. */
export function getInitialModuleConfig(): ModuleConfig {
  const modules: Record<string, FeatureConfig | undefined> = {};
  for (const name of FIRST_FEATURES) {
    attempt(name, () => {
      modules[name] = loadOrThrow(() => moduleList.get(name)?.load())?.initialConfig;
    });
  }
  return { modules };
}

/** Loads the features of a configuration. Ignores unknown names. */
export async function loadModules(moduleConfig: ModuleConfig | null | undefined): Promise<void> {
  const names = getModules(moduleConfig);
  if (names.length === 0) return;
  const ready = names.filter((name) => initModule(name, getModuleConfig(name, moduleConfig)));
  reducerRegistry.replaceReducers();
  // Sends the features their settings only now, because the store needs the reducers for them first.
  for (const name of ready) {
    const config = getModuleConfig(name, moduleConfig);
    const { appendServerConfig }: FeatureIndex = getModuleInit(name, moduleList);
    if (config && appendServerConfig) attempt(name, () => store.dispatch(appendServerConfig(config)));
  }
}
