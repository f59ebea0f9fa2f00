// Turns a configuration that names features into loaded features.
import { loadLazily } from "@/platform/lazyModule";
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

/** The framework knows no feature: the system module hands the list in at start. */
export function setModuleList(list: ModuleList): void {
  moduleList = list;
}

/** Tells every feature, loaded or not. */
export function runFeatureHooks(occasion: "start" | "launched"): void {
  for (const [name, entry] of moduleList) attempt(name, () => entry[occasion]?.());
}

/** One that throws takes no other with it. */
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

/** Loads one feature and lets it register everything. False when it failed: then none of its screens is there. */
export function initModule(name: string, config?: Config): boolean {
  const load = () => {
    const { init } = getModuleInit(name, moduleList);
    init?.({ [name]: { config } });
    registerComponentsWithRedux(screenRegistry.getScreensByModule(name));
  };
  // Most of the feature's files are evaluated by `init`.
  const isReady = attempt(name, () => loadLazily(load));
  if (!isReady) screenRegistry.clearModule(name);
  return isReady;
}

/**
 * Evaluates the features' files one after the other, with room for touches between them. So `init` finds them ready.
 */
export function prepareFeatures(): void {
  const waiting = [...moduleList];
  const next = () => {
    const [name, entry] = waiting.shift() ?? [];
    if (!name || !entry) return;
    attempt(name, () => loadLazily(entry.load));
    setTimeout(next, 0);
  };
  setTimeout(next, 0);
}

/** All features at once. Done when those are that the sign-out has to wait for. */
export async function runSignOutHooks(): Promise<void> {
  const say = async ([name, { onSignOut }]: [string, FeatureEntry]) => {
    try {
      await onSignOut?.();
    } catch (error) {
      logger.error(`The farewell of ${name} failed: ${error instanceof Error ? error.message : error}`);
    }
  };
  await Promise.all([...moduleList].map(say));
}

/** For whoever asks the customer whether he wants to sign out, or tells him why he has to. */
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

/** What has to work from the launch on, whatever a configuration names later. */
const FIRST_FEATURES = ["privacy-snapshot", "google-analytics", "qualtrics-analytics"];

/** Those features with the settings that they bring themselves. */
export function getInitialModuleConfig(): ModuleConfig {
  const modules: Record<string, FeatureConfig | undefined> = {};
  for (const name of FIRST_FEATURES) {
    attempt(name, () => {
      modules[name] = loadLazily(() => moduleList.get(name)?.load())?.initialConfig;
    });
  }
  return { modules };
}

/** A name that no feature has is skipped. */
export async function loadModules(moduleConfig: ModuleConfig | null | undefined): Promise<void> {
  const names = getModules(moduleConfig);
  if (names.length === 0) return;
  const ready = names.filter((name) => initModule(name, getModuleConfig(name, moduleConfig)));
  reducerRegistry.replaceReducers();
  // Only now the reducers that keep the settings are in the store.
  for (const name of ready) {
    const config = getModuleConfig(name, moduleConfig);
    const { appendServerConfig }: FeatureIndex = getModuleInit(name, moduleList);
    if (config && appendServerConfig) attempt(name, () => store.dispatch(appendServerConfig(config)));
  }
}
