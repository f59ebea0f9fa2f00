/*
 * Fetches the details of one policy and converts them into a `PolicyDetail`. The whole call runs
 * inside `logger.inProcess`, whose process name ties together the log entries for the start, a
 * refusal, the finish and an error. Failures are logged and then thrown again, so the caller still
 * has to handle them.
 */
import { store } from "@/framework/store/storeIndex";
import { type AcceptFailure, duVirFetchWithToken } from "@/net/duVirFetchWithToken";
import { fillAddress } from "@/net/fillAddress";
import { isRefusal } from "@/net/isRefusal";
import { replyPart } from "@/net/readFields";
import { serializeError } from "@/net/serializeError";
import { uuid } from "@/platform/crypto/uuid";
import { getVorneApiUrl } from "@/src/shared/policies/group/selectors";
import type { PolicyDetail, PolicyDetailRequest } from "@/src/shared/policies/group/types";
import { FETCH_POLICY_DETAIL, logger } from "../log";

/**
 * The placeholders are literal text that `fillAddress` replaces; their names must match the keys
 * of `numbers`.
 */
const PATH =
  "/${policyNumber}?certificateNumber=${certificateNumber}&dependentNumber=${dependentNumber}&entityCode=${entityCode}";

/**
 * Null and undefined become an empty string, but 0 becomes "0".
 */
const text = (value: unknown): string => String(value ?? "");
const list = (value: unknown): readonly unknown[] => (Array.isArray(value) ? value : []);

/**
 * `Object()` turns a missing part into an empty object, so the result has empty strings and lists
 * instead of an exception. The same is done for each insured person.
 */
function readDetail(body: unknown): PolicyDetail {
  const detail = Object(replyPart(body, "retreivePolicyDetails")) as Record<string, unknown>;
  return {
    policyNumber: text(detail.policyNumber),
    certificateNumber: text(detail.certificateNumber),
    partyRoleStartDate: text(detail.partyRoleStartDate),
    insured: list(detail.insured).map((person) => ({ englishName: text(Object(person).englishName) })),
    features: list(detail.features).map(text),
  };
}

/**
 * Makes the callback that `duVirFetchWithToken` gets for failures. It adds a log entry, but the
 * decision is still that of `isRefusal`.
 */
const logRefusal =
  (processName: string): AcceptFailure =>
  async (failure, reply) => {
    // There may be no reply, or its body may not be JSON. Both give an empty object here, so
    // logging can't replace the original failure with a new one.
    const { code, message } = Object(await reply?.json().catch(() => undefined)) as Record<string, unknown>;
    if (reply) logger.info(`Fetch policy detail - error, code: ${code} message: ${message}`, processName);
    return isRefusal(failure, reply);
  };

/** Fetches the details of a policy. Rejects if the service refuses or fails, or its reply can't be read. */
export const fetchPolicyDetail = (policy: PolicyDetailRequest): Promise<PolicyDetail> =>
  logger.inProcess(FETCH_POLICY_DETAIL, async (processName) => {
    const { policyNumber, certificateNumber, dependentNumber, entityCode } = policy;
    // Picks the four fields by name, so other fields of the object passed in don't reach the
    // address.
    const numbers = { policyNumber, certificateNumber, dependentNumber, entityCode };
    const url = fillAddress(`${getVorneApiUrl(store.getState()) ?? ""}${PATH}`, numbers);
    logger.debug(`Fetch policy detail - start, url: ${url}`, processName);
    try {
      const options = { method: "GET", headers: { "x-jovhk-msgid": uuid() } } as const;
      const reply = await duVirFetchWithToken(url, options, undefined, logRefusal(processName));
      // Thrown inside the `try`, so a reply with another status is logged below like a network
      // failure.
      if (reply.status !== 200) throw reply;
      const result = `statusCode: ${reply.status}, duration: ${logger.measure(processName)}ms`;
      logger.info(`Fetch policy detail - finish, url: ${url}, ${result}`, processName);
      return readDetail(await reply.json());
    } catch (failure) {
      logger.error(`Fetch policy detail - error, e: ${serializeError(failure).status}`, processName);
      throw failure;
    }
  });
