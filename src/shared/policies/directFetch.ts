// Requests the policies of one line of business from its own service. Nothing uses this yet: the lists come from the
// insurance feature's service.
import { getLogger } from "@/framework/log/getLogger";
import type { Dispatch, RootState } from "@/framework/state";
import { store } from "@/framework/store/storeIndex";
import { duVirFetchWithToken, type FetchOptions } from "@/net/duVirFetchWithToken";
import { serializeError } from "@/net/serializeError";
import { lineActions } from "./lineActions";
import { LOG_FILTERED_POLICY_LIST } from "./log";
import type { PolicyLine } from "./policyLine";

interface DirectRequest {
  url: string;
  options: FetchOptions;
}

/** `name` is the name of the request in the log. */
export function directFetch(
  { moduleName, name: line }: PolicyLine,
  name: string,
  build: (state: RootState, featureId?: string) => DirectRequest,
) {
  const logger = getLogger(moduleName);
  const actions = lineActions(moduleName);

  const send = (featureId?: string) =>
    logger.inProcess(`${LOG_FILTERED_POLICY_LIST} ${name}`, async (processName) => {
      const { url, options } = build(store.getState(), featureId);
      logger.debug(`Fetch ${line} policies - start, url: ${url}`, processName);
      const reply = await duVirFetchWithToken(url, options);
      const result = `statusCode: ${reply.status}, duration: ${logger.measure(processName)}ms`;
      logger.info(`Fetch ${line} policies - finish, url: ${url}, ${result}`, processName);
      return { status: reply.status };
    });

  /** Nothing uses the response's content yet, so the action only has its status. */
  return (featureId?: string) => async (dispatch: Dispatch) => {
    dispatch(actions.fetchPoliciesStarted());
    try {
      dispatch(actions.fetchPoliciesSuccess(await send(featureId)));
    } catch (error) {
      dispatch(actions.fetchPoliciesFailure(serializeError(error)));
    }
  };
}
