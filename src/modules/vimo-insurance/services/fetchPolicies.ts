import { isPlainObject } from "es-toolkit/predicate/isPlainObject";
import { store } from "@/framework/store/storeIndex";
import { type AcceptFailure, duVirFetchWithToken } from "@/net/duVirFetchWithToken";
import { fillAddress } from "@/net/fillAddress";
import { isRefusal } from "@/net/isRefusal";
import { asRecords, asText, asTextPerLanguage, asTexts, type Readers, readFields } from "@/net/readFields";
import { uuid } from "@/platform/crypto/uuid";
import { getHiddenRiders } from "@/src/shared/policies/life/selectors";
import { LOG_FILTERED_POLICY_LIST, logger } from "@/src/shared/policies/log";
import type { PolicyFields, PolicyRecord, PolicyRider } from "@/src/shared/policies/policyTypes";
import { getApiUrl } from "@/src/shared/policies/selectors";

const acceptRefusal: AcceptFailure = async (failure, reply) => {
  const body = (await reply?.json().catch(() => undefined)) as { code?: string; message?: string } | null | undefined;
  const reason = `code: ${body?.code} message: ${body?.message}`;
  logger.info(`Fetch policies - error, ${reason}`, LOG_FILTERED_POLICY_LIST);
  return isRefusal(failure, reply);
};

const riders = asRecords<PolicyRider>({
  planCode: asText,
  planName: asTextPerLanguage,
  isRiderPlanCheckCoverageFlag: asText,
});

/** The fields whose types are checked. Others stay as they are. */
const fields: Readers<PolicyFields> = {
  policyNumber: asText,
  certificateNumber: asText,
  dependentNumber: asText,
  companyCode: asText,
  entityCode: asText,
  policyName: asTextPerLanguage,
  policyCategory: asText,
  planCode: asText,
  policyRiders: riders,
  partyRoleCd: asTexts,
};

/** A record has the policy's fields in `policy`. The record itself may have some of them, too. */
const asPolicy = (value: unknown) => (isPlainObject(value) ? readFields(value, fields) : undefined);
const readRecords = asRecords<PolicyRecord>({ ...fields, policy: asPolicy });

/** Removes the riders that customers don't see. */
const withoutHiddenRiders = (list: readonly PolicyRecord[], hidden: readonly string[]): readonly PolicyRecord[] =>
  list.map((record) => {
    const { policyRiders } = record;
    if (!policyRiders) return record;
    return { ...record, policyRiders: policyRiders.filter(({ planCode }) => !hidden.includes(planCode ?? "")) };
  });

/**
 * The feature that lists leaflets. Only policies of the step-bonus programme have a leaflet. The service can't list
 * these policies alone, so `fetchPolicies` requests all policies and filters them.
 */
const LEAFLETS = "viewleaflet";

/**
 * Resolves with the customer's policies for one feature. Rejects if the request fails, or if the response isn't a list.
 */
export const fetchPolicies = (featureId: string): Promise<readonly PolicyRecord[]> =>
  logger.inProcess(`${LOG_FILTERED_POLICY_LIST} fetchPolicy`, async (processName) => {
    const isForLeaflets = featureId === LEAFLETS;
    const featureName = isForLeaflets ? "mypolicy" : featureId;
    const apiUrl = getApiUrl(store.getState());
    if (!apiUrl) throw new Error("No address for policies is configured");
    const url = fillAddress(`${apiUrl}?featureName=\${featureName}`, { featureName });
    logger.debug(`Fetch policies - start, url: ${url}`, LOG_FILTERED_POLICY_LIST);

    const options = { method: "GET", headers: { "x-jovhk-msgid": uuid() } };
    const reply = await duVirFetchWithToken(url, options, undefined, acceptRefusal);
    const duration = logger.measure(processName);
    if (reply.status !== 200) throw reply;
    const body = await reply.json();
    if (!Array.isArray(body)) throw new Error("The response isn't a list of policies");

    const list = withoutHiddenRiders(readRecords(body) ?? [], getHiddenRiders(store.getState()));
    const result = `policies count: ${list.length}, url: ${url}, statusCode: ${reply.status}, duration: ${duration}ms`;
    logger.info(`Fetch policies - finish, ${result}`, LOG_FILTERED_POLICY_LIST);
    return isForLeaflets ? list.filter(({ policy }) => policy?.jovGoalPolicy === "Y") : list;
  });
