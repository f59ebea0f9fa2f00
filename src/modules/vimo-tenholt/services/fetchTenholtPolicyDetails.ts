import { store } from "@/framework/store/storeIndex";
import { duVirFetchWithToken } from "@/net/duVirFetchWithToken";
import { fillAddress } from "@/net/fillAddress";
import { isRefusal } from "@/net/isRefusal";
import { replyPart } from "@/net/readFields";
import { uuid } from "@/platform/crypto/uuid";
import { getApiUrl } from "@/src/shared/policies/tenholt/selectors";
import type { PolicyDetail } from "@/src/shared/policies/tenholt/types";

const text = (value: unknown): string => String(value ?? "");
const list = <T>(value: unknown): readonly T[] => (Array.isArray(value) ? value : []);

function readDetail(body: unknown): PolicyDetail {
  const reply = Object(replyPart(body, "retrievePolicyDetailsResponse")) as Record<string, unknown>;
  const mode = Object(reply.paymentModeDesc) as Record<string, unknown>;
  return {
    policyNumber: text(reply.policyNumber),
    memberNumber: text(reply.certificateNumber),
    policyEffectiveDate: text(reply.policyEffectiveDate),
    policyExpirationDate: text(reply.policyExpirationDate),
    partyRoleStartDate: text(reply.partyRoleStartDate),
    paymentMode: { paymentMode: { en: text(mode.en), zh: text(mode.zh) } },
    customers: list(reply.insured).map((person) => ({ englishName: text(Object(person).englishName) })),
    features: list(reply.features),
  };
}

/**
 * Resolves with the insurer's details of a policy, or only with the status if that isn't 200. Rejects if the service
 * refuses, fails or sends something else.
 */
export async function fetchTenholtPolicyDetails(
  policyNumber: string,
  certNum: string,
  dependentNum: string,
): Promise<PolicyDetail> {
  const apiUrl = getApiUrl(store.getState());
  if (!apiUrl) throw new Error("No address for the details of policies is configured");
  const url = fillAddress(apiUrl, { policyNumber, certNum, dependentNum });
  const headers = { "Content-Type": "application/json", Accept: "application/json", "x-jovhk-msgid": uuid() };
  const reply = await duVirFetchWithToken(url, { method: "GET", headers }, undefined, isRefusal);
  if (reply.status >= 400) throw reply;
  return reply.status === 200 ? readDetail(await reply.json()) : { status: reply.status };
}
