// Where a page or card of a partner service or an offer has its texts and settings from.
import { emptyRecord } from "@/framework/empty";
import type { RootState } from "@/framework/state";
import { getLanguage } from "@/framework/system/getLanguage";
import { getPostLoginConfig } from "@/framework/system/systemSelectors";
import type { PrivilegesConfig } from "@/src/shared/offers/privilegesTypes";

/** The one partner that sells a plan. Its page looks different for who has bought it. */
export const CDP_MODULE_NAME = "vimo-ps-cdp";

const ownValue = (record: unknown, key: string): unknown =>
  typeof record === "object" && record !== null && Object.hasOwn(record, key)
    ? (record as Record<string, unknown>)[key]
    : undefined;

/** `path` names a module, or an entry in its settings: "vimo-my-privileges.offers.offerDetails[2]". */
const entryAt = (modules: unknown, path: string): unknown =>
  path.split(/[.[\]]+/).reduce((entry, step) => (step ? ownValue(entry, step) : entry), modules);

/** "C" for who has bought the plan. All other partners have no stages. */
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
  /** What counts in its place at the customer's stage. */
  special: PrivilegesConfig;
  language: string;
}

const latest = new Map<string, PrivilegesSource>();

/** The same object until configuration, stage or language change. */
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
