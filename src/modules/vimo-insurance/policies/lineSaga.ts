import { put, select, takeLatest } from "typed-redux-saga";
import { getLogger } from "@/framework/log/getLogger";
import type { RootState, Saga } from "@/framework/state";
import { plainFailure } from "@/net/plainFailure";
import { fetchPoliciesSuccess, storeIhPolicies } from "../actions/policyActions";
import { LOG_FILTERED_POLICY_LIST } from "../log";
import { filterPolicies } from "./filterPolicies";
import { lineActions } from "./lineActions";
import { listKey, type PolicyLine } from "./policyLine";

/** Keeps the line's share of every reply, whatever feature asked for it. */
export function lineSaga(line: PolicyLine): Saga {
  const { name, individualHealth } = line;
  const actions = lineActions(line.moduleName);
  const logger = getLogger(line.moduleName);
  const log = (what: string, count: number, total: number) =>
    logger.info(`Filter ${what} policy, ${count} out of ${total} policies found`, LOG_FILTERED_POLICY_LIST);

  /** Nothing in here may wait: the next reply would end it, and this feature's list would load for ever. */
  function* filterPolicyList({ payload }: ReturnType<typeof fetchPoliciesSuccess>) {
    const { list, ...request } = payload;
    try {
      const state: RootState = yield* select();
      const filteredList = filterPolicies(line, list, request, state);
      if (individualHealth) {
        const { type, category } = individualHealth;
        const share = category ? filteredList.filter((policy) => policy.policyCategory === category) : filteredList;
        log(`${name} INDIVIDUAL HEALTH`, share.length, filteredList.length);
        yield* put(storeIhPolicies({ featureId: request.featureId, filteredList: share, type }));
      }
      log(`${name} (${listKey(line, request)})`, filteredList.length, list.length);
      yield* put(actions.storeFilteredPolicies({ ...request, filteredList }));
      if (line.announcesSuccess) yield* put(actions.filterPoliciesSuccess());
    } catch (failure) {
      const error = plainFailure(failure);
      logger.error(`Filter ${name} policies - error, e: ${JSON.stringify(error)}`, LOG_FILTERED_POLICY_LIST);
      yield* put(actions.filterPoliciesFailure({ ...request, error }));
    }
  }

  return function* policySaga() {
    yield* takeLatest(fetchPoliciesSuccess, filterPolicyList);
  };
}
