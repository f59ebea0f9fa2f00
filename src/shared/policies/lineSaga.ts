import { put, select, takeLatest } from "typed-redux-saga";
import { getLogger } from "@/framework/log/getLogger";
import type { RootState, Saga } from "@/framework/state";
import { serializeError } from "@/net/serializeError";
import { fetchPoliciesSuccess, storeIhPolicies } from "./actions/policyActions";
import { filterPolicies } from "./filterPolicies";
import { lineActions } from "./lineActions";
import { LOG_FILTERED_POLICY_LIST } from "./log";
import { categoryOf } from "./policyGroups";
import { listKey, type PolicyLine } from "./policyLine";
import type { Policy } from "./policyTypes";

/** Returns a saga that stores the line's policies from every response, whichever feature requested it. */
export function lineSaga(line: PolicyLine): Saga {
  const { name, individualHealth, listsByServices } = line;
  const actions = lineActions(line.moduleName);
  const logger = getLogger(line.moduleName);
  const log = (result: string) => logger.info(`Filter ${result}`, LOG_FILTERED_POLICY_LIST);
  /** The name of the whole list in the log. */
  const listName = individualHealth && !individualHealth.category ? `${name} INDIVIDUAL HEALTH` : name;

  /**
   * Logs the categories that aren't configured, since their policies have no card. Group health is shown in another
   * section.
   */
  function logUnknownCategories(policies: readonly Policy[], state: RootState) {
    if (!line.getCategories) return;
    const known = [individualHealth?.category, ...line.getCategories(state).map(({ category }) => category)];
    const others = new Set(policies.map(categoryOf).filter((category) => !known.includes(category)));
    if (others.size === 0) return;
    const lack = `policyCategory of ${line.moduleName} lacks ${[...others].join(", ")}`;
    logger.warn(`${name} policies aren't shown: ${lack}`, LOG_FILTERED_POLICY_LIST);
  }

  /**
   * Stores the line's policies from a response. Must not wait for anything: the next response would cancel it, and this
   * feature's list would load forever.
   */
  function* filterPolicyList({ payload }: ReturnType<typeof fetchPoliciesSuccess>) {
    const { list, ...request } = payload;
    try {
      const state: RootState = yield* select();
      const filteredList = filterPolicies(line, list, request, state);
      const key = listsByServices ? ` (${listKey(line, request)})` : "";
      if (individualHealth) {
        const { type, category } = individualHealth;
        const share = category ? filteredList.filter((policy) => policy.policyCategory === category) : filteredList;
        if (category) {
          const counts = `${share.length} (${name} IH count) out of ${filteredList.length} (all ${name} count)`;
          log(`${name} INDIVIDUAL HEALTH policy, ${counts} policies found${key}`);
        }
        yield* put(storeIhPolicies({ featureId: request.featureId, filteredList: share, type }));
      }
      log(`${listName} policy, ${filteredList.length} out of ${list.length} ${listName} policies found${key}`);
      logUnknownCategories(filteredList, state);
      yield* put(actions.storeFilteredPolicies({ ...request, filteredList }));
      if (line.announcesSuccess) yield* put(actions.filterPoliciesSuccess());
    } catch (failure) {
      const error = serializeError(failure);
      logger.error(`Filter ${name} policies - error, e: ${error.status ?? error.message}`, LOG_FILTERED_POLICY_LIST);
      yield* put(actions.filterPoliciesFailure({ ...request, error }));
    }
  }

  return function* policySaga() {
    yield* takeLatest(fetchPoliciesSuccess, filterPolicyList);
  };
}
