// Finds the texts and settings for the page or card of a partner service or an offer.
import { emptyRecord } from "@/framework/empty";
import type { RootState } from "@/framework/state";
import { getLanguage } from "@/framework/system/getLanguage";
import { getPostLoginConfig } from "@/framework/system/systemSelectors";
import type { PrivilegesConfig } from "@/src/shared/offers/privilegesTypes";

/** The only partner that sells a plan. Its page looks different for customers who have bought it. */
export const CDP_MODULE_NAME = "vimo-ps-cdp";

const ownValue = (record: unknown, key: string): unknown =>
  typeof record === "object" && record !== null && Object.hasOwn(record, key)
    ? (record as Record<string, unknown>)[key]
    : undefined;

/**
 * Returns the settings of a module, or one entry in them. `path` is the module's name, or the entry's path, such as
 * "vimo-my-privileges.offers.offerDetails[2]".
 */
const entryAt = (modules: unknown, path: string): unknown =>
  path.split(/[.[\]]+/).reduce((entry, step) => (step ? ownValue(entry, step) : entry), modules);

/**
 * Returns "C" if the customer has bought the plan, and "NoSubscribed" if not. Returns "" for other partners, which have
 * no stages.
 */
export function getDetailsPageStage(state: RootState, moduleName: string): string {
  if (moduleName !== CDP_MODULE_NAME) return "";
  const reply = state["vimo-my-privileges"]?.privileges?.detailsPageInfo?.[moduleName];
  const hasPlan = reply?.retrievePurchaseStatus?.vendors?.some(
    ({ vendorId, purchaseStatus }) => vendorId === "VAVA" && purchaseStatus === "Y",
  );
  return hasPlan ? "C" : "NoSubscribed";
}

export interface PrivilegesSource {
  base: PrivilegesConfig;
  /** Settings that replace those in `base`. They depend on whether the customer has bought the partner's plan. */
  special: PrivilegesConfig;
  language: string;
}

const latest = new Map<string, PrivilegesSource>();

/** Returns the same object until the configuration, the stage or the language changes. */
export function getPrivilegesSource(state: RootState, moduleName: string): PrivilegesSource {
  const entry = entryAt(getPostLoginConfig(state).moduleConfig?.modules, moduleName);
  const base = (ownValue(entry, "privileges") ?? emptyRecord) as PrivilegesConfig;
  const stages = ownValue(entry, "privilegesSpecialStage");
  const special = (ownValue(stages, getDetailsPageStage(state, moduleName)) ?? emptyRecord) as PrivilegesConfig;
  const language = getLanguage(state);

  const known = latest.get(moduleName);
  if (known?.base === base && known.special === special && known.language === language) return known;
  const source = { base, special, language };
  latest.set(moduleName, source);
  return source;
}
