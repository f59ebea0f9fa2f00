// Requests that tell the insurer's services what the customer has accepted. They reject if a service refuses.
import { duVirFetchWithToken } from "@/net/duVirFetchWithToken";
import { isRefusal } from "@/net/isRefusal";
import { isWebPage } from "@/net/isWebPage";
import { uuid } from "@/platform/crypto/uuid";
import type { Reply } from "@/platform/http/http";
import type { AcceptedPolicy } from "@/src/shared/stepBonus/consentDocument";

/**
 * Sends a request with the customer's token. Doesn't use `actionRegistry`: it's empty while the app is locked, and a
 * consent that has begun must finish.
 */
async function post(url: string, body: object): Promise<Reply> {
  const options = { method: "POST", headers: { "x-jovhk-msgid": uuid() }, body: JSON.stringify(body) };
  const reply = await duVirFetchWithToken(url, options, undefined, isRefusal);
  if (reply.status >= 400 || (await isWebPage(reply))) throw reply;
  return reply;
}

export const updateTrackerProfile = (url: string, acceptedAktivoTncTime: string): Promise<Reply> =>
  post(url, { member: { customProps: { acceptedAktivoTncTime } } });

interface Enrolment {
  url: string;
  status: number;
}

async function enrol(template: string, policy: AcceptedPolicy): Promise<Enrolment> {
  const { policyNumber = "", entityCode = "", planCode } = policy;
  const url = template
    .replace("{policyNumber}", () => encodeURIComponent(policyNumber))
    .replace("{entityCode}", () => encodeURIComponent(entityCode));
  const details = { policyNumber, entityCode, planCode, enrollmentFlag: "Y" };
  const { status } = await post(url, { recordStepCountBonusDetailsRequest: details });
  return { url, status };
}

/** Sends all requests at once. Rejects as soon as one of them does. */
export const enrolPolicies = (template: string, policies: readonly AcceptedPolicy[]): Promise<Enrolment[]> =>
  Promise.all(policies.map((policy) => enrol(template, policy)));
