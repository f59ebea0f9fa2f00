// Requests for the customer's campaigns, purchases and referral code. If the service refuses a request, only
// `fetchSubmittedForms` tries again.
import { isPlainObject } from "es-toolkit/predicate/isPlainObject";
import { store } from "@/framework/store/storeIndex";
import { duVirFetchWithToken } from "@/net/duVirFetchWithToken";
import { getCustState } from "@/net/getCustState";
import { isRefusal } from "@/net/isRefusal";
import { parseCustValue } from "@/net/parseCustValue";
import { uuid } from "@/platform/crypto/uuid";
import { getGetCustomerStateUrl } from "@/src/shared/customer/selectors";
import { getMyPrivilegesOfferDetails, getVorneApiUrl } from "@/src/shared/offers/selectors";
import type { ReferralEnrollmentEntry, VendorPurchaseStatusReply } from "@/src/shared/offers/types";
import { LOG_TYPE_NAME_MY_PRIVILEGES_STAGE_API, logger } from "../log";

type Record = Readonly<globalThis.Record<string, unknown>>;

/** Resolves with the campaigns whose form the customer has sent. */
export async function fetchSubmittedForms(): Promise<Record> {
  const reply = await getCustState(getGetCustomerStateUrl(store.getState()), "vimo", "SubmittedForm");
  const entries = (await reply.json()) as readonly { custValue: string }[];
  const forms = parseCustValue(entries[0]?.custValue ?? "");
  if (!isPlainObject(forms)) throw new Error("The response contains no record of the customer's forms");
  return forms as Record;
}

/** Thrown if the service refuses a request and says why. */
export class PurchaseStatusRefusal extends Error {
  constructor(readonly code: string) {
    super(`Refused with ${code}`);
  }
}

/** Resolves with the customer's purchases from partners. */
export async function fetchPurchaseStatus(): Promise<VendorPurchaseStatusReply> {
  const url = `${getVorneApiUrl(store.getState())}/vendorPurchaseStatus`;
  let reasonCode = "";
  const reply = await duVirFetchWithToken(url, { method: "GET" }, undefined, async (failure, refused) => {
    const body = (await refused?.json().catch(() => undefined)) as VendorPurchaseStatusReply | undefined;
    reasonCode = body?.retrievePurchaseStatus?.reasonCode ?? "";
    return Boolean(reasonCode) || isRefusal(failure, refused);
  });
  logger.info(`Called ${url}, status: ${reply.status}`, LOG_TYPE_NAME_MY_PRIVILEGES_STAGE_API);
  if (reasonCode) throw new PurchaseStatusRefusal(reasonCode);
  if (reply.status >= 400) throw reply;
  return (await reply.json()) as VendorPurchaseStatusReply;
}

/** Resolves with the customer's referral code, and with whether they can invite friends to this offer. */
export async function fetchReferral(featureId: string): Promise<ReferralEnrollmentEntry> {
  const url = getMyPrivilegesOfferDetails(store.getState(), featureId)?.privileges?.referralApiUrl;
  if (!url) throw new Error(`No referral service is configured for ${featureId}`);
  const headers = { "x-jovhk-msgid": uuid() };
  const reply = await duVirFetchWithToken(url, { method: "GET", headers }, undefined, isRefusal);
  if (reply.status !== 200) throw reply;
  const { retrieveEnrollmentResponse } = (await reply.json()) as {
    retrieveEnrollmentResponse?: ReferralEnrollmentEntry;
  };
  if (!retrieveEnrollmentResponse) throw new Error("The response contains no enrolment status");
  return retrieveEnrollmentResponse;
}
