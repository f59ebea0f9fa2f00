// Reads configurations, and the result of the last start.
import { emptyList, emptyRecord } from "../empty";
import type { FeatureEntry, FeatureIndex, ModuleList } from "../featureIndex";
import type { FeatureConfig, RootState } from "../state";
import type { AppSlice, EntryPoint, Failure, ModuleConfig } from "./types";

type Config = ModuleConfig | null | undefined;

export const getModules = (config: Config): string[] => Object.keys(config?.modules ?? emptyRecord);

export function getModuleConfig(name: string, config: Config): FeatureConfig | null | undefined {
  const modules = config?.modules ?? emptyRecord;
  return Object.hasOwn(modules, name) ? modules[name] : undefined;
}

/** Evaluates the feature's files, and returns two of its functions. Both are undefined if there's no such feature. */
export function getModuleInit(name: string, moduleList: ModuleList): Pick<FeatureIndex, "init" | "appendServerConfig"> {
  const entry: FeatureEntry | undefined = moduleList.get(name);
  const { init, appendServerConfig } = entry?.load() ?? {};
  return { init, appendServerConfig };
}

/** Returns the feature's screens that are tabs. */
export const getModuleUiBottomTabScreens = (name: string, config: Config): readonly string[] =>
  getModuleConfig(name, config)?.ui?.bottomTab?.screens ?? emptyList;

export const getModuleUiBottomTabHomeScreens = (name: string, config: Config): readonly string[] =>
  getModuleConfig(name, config)?.ui?.bottomTab?.home?.screens ?? emptyList;

export const getEntryPoints = (config: Config): [EntryPoint | undefined] => [config?.entryPoint];
export const getEntryPointModule = (entryPoint: EntryPoint | undefined) => entryPoint?.module;
export const getEntryPointScreen = (entryPoint: EntryPoint | undefined) => entryPoint?.screen;

const app = (state: RootState): Partial<AppSlice> => state.persistedReducer?.app ?? emptyRecord;

export const getAppConfigError = (state: RootState): Failure => app(state).appConfigError ?? emptyRecord;

/** Returns the complete action of the last failed start, or null. */
export function getAppStartError(state: RootState): AppSlice["appStartError"] | Readonly<Record<string, never>> {
  const { appStartError = emptyRecord } = app(state);
  return appStartError;
}

/** Returns true if the customer left the app with the back button. */
export const isAndroidBackToExit = (state: RootState): boolean => app(state).androidBackToExit ?? false;
