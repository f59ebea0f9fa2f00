import { emptyRecord } from "@/framework/empty";
import type { RootState } from "@/framework/state";
import type { ABTestConfig, FirebaseABTestState, VariantConfig } from "./experimentTypes";

const config = (state: RootState): ABTestConfig => state["firebase-ab-test"]?.config ?? emptyRecord;
const test = (state: RootState): FirebaseABTestState => state["firebase-ab-test"]?.firebaseABTest ?? emptyRecord;

export const getRemoteConfigs = (state: RootState): Readonly<Record<string, string>> =>
  test(state).remoteConfigs ?? emptyRecord;

export const getRemoteConfigsInStr = (state: RootState): string =>
  Object.entries(getRemoteConfigs(state))
    .map(([key, value]) => `${key}:${value}`)
    .join(",");

export function getRemoteConfigsByKey(state: RootState, key: string): string {
  const remoteConfigs = getRemoteConfigs(state);
  return Object.hasOwn(remoteConfigs, key) ? (remoteConfigs[key] ?? "") : "";
}

export const getRemoteConfigsIntervalInSec = (state: RootState): number => config(state).remoteConfigInterval ?? 3600;

export const getVariantConfigsByModuleComp = (
  state: RootState,
  moduleName: string,
  componentName: string,
): VariantConfig => config(state).variants?.[moduleName]?.[componentName] ?? emptyRecord;

export const getUserGroupIdsStr = (state: RootState): string | undefined => test(state).groupIdsStr;
