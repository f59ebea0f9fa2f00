// The line's own list of policies. No screen needs it: the lists come from the insurance feature's service.
import { getLogger } from "@/framework/log/getLogger";
import { actionRegistry } from "@/framework/registries";
import type { Dispatch } from "@/framework/state";
import { store } from "@/framework/store/storeIndex";
import { plainFailure } from "@/net/plainFailure";
import { LOG_FILTERED_POLICY_LIST } from "@/src/modules/vimo-insurance/log";
import {
  fetchPoliciesStarted,
  fetchTenholtPoliciesFailure,
  fetchTenholtPoliciesSuccess,
} from "../actions/policyActions";
import { getApiUrl } from "../selectors";

const logger = getLogger("vimo-tenholt");

const query = `{
  policies(lob: "HEALTH", sourceSystem: "G400", partyRoleCode: "INS", dependentNumber: "00") {
    policyName { en zh }
    policyNumber policyType policyEffectiveDate policyExpirationDate hotlineNumber memberNumber
  }
}`;

const fetchTenholtPolicies = () =>
  logger.inProcess(`${LOG_FILTERED_POLICY_LIST} fetchTenholtPolicies`, async (processName) => {
    const url = getApiUrl(store.getState()) ?? "";
    logger.debug(`Fetch TENHOLT policies - start, url: ${url}`, processName);
    const fetch = actionRegistry.getActionByName("duVirFetchWithToken");
    const reply = await fetch?.(url, { method: "POST", body: { query, variables: {} } });
    const result = `statusCode: ${reply?.status}, duration: ${logger.measure(processName)}ms`;
    logger.info(`Fetch TENHOLT policies - finish, url: ${url}, ${result}`, processName);
    return { status: reply?.status };
  });

/** What the reply holds is nobody's business yet, so only its status goes on. */
export const fetchPoliciesRequest = () => async (dispatch: Dispatch) => {
  dispatch(fetchPoliciesStarted());
  try {
    dispatch(fetchTenholtPoliciesSuccess(await fetchTenholtPolicies()));
  } catch (error) {
    dispatch(fetchTenholtPoliciesFailure(plainFailure(error)));
  }
};
