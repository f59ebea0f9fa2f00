// Sends a claim with its documents to the insurer, in one request.
import dayjs from "dayjs";
import { store } from "@/framework/store/storeIndex";
import { getLanguage } from "@/framework/system/getLanguage";
import { LOGGED_OUT } from "@/net/duVirFetchWithToken";
import { isWebPage } from "@/net/isWebPage";
import { requireSecureAddress } from "@/net/requireSecureAddress";
import { tokenHeaders } from "@/net/tokenHeaders";
import { type UploadPart, upload } from "@/platform/http/http";
import type { ClaimState, DocumentCategory, EBClaimForm } from "@/src/shared/policies/group/claimTypes";
import { getClaim, getClaimAddresses } from "@/src/shared/policies/group/selectors";
import { documentsOf, findConsultationType, parseAmount, photosOf } from "../claim/claimRules";

/** On a slow network, twenty photos may take several minutes. */
const MAX_UPLOAD_MS = 600_000;

const yesOrNo = (value: boolean) => (value ? "Y" : "N");

/** The service defines these names, including the misspelt `diagnoisOthers`. */
function claimMetadata(claim: ClaimState, language: string): object {
  const { policy, form } = claim;
  const has = (category: DocumentCategory) => yesOrNo(documentsOf(form, category).length > 0);
  const receiptAmount = parseAmount(form.receiptAmount);
  return {
    receiptAmount,
    secondClaimAmount: parseAmount(form.secondClaimAmount),
    submittedAmount: receiptAmount,
    receiptAmountNoRelevantFee: 0,
    claimType: "Clinical",
    policyNumber: policy?.policyNumber,
    certificateNumber: policy?.certificateNumber ?? "",
    dependentNumber: form.dependentNumber,
    totalClaimedAmount: receiptAmount,
    consultationDate: dayjs(form.consultationDate).format("YYYYMMDD"),
    patientName: form.patientName,
    consultationType: [findConsultationType(claim)?.value],
    maternityFlag: yesOrNo(form.maternity === true),
    otherInsurerFlag: yesOrNo(form.secondClaim === "true"),
    diagnosisCode: [form.diagnosisCode],
    diagnoisOthers: form.otherDiagnosis ?? "",
    referralLetterFlag: has("referral"),
    additionalDocumentsFlag: has("supplementary"),
    herbalistPrescriptionFlag: has("herbalistsPrescription"),
    receiptFlag: has("receipt"),
    locale: language.toUpperCase(),
  };
}

/** Returns the photos for the request. The numbers in their file names don't start again in each category. */
const images = (form: EBClaimForm): UploadPart[] =>
  photosOf(form).map(({ category, uri }, index) => ({
    name: "claimImage",
    fileName: `${category}${String(index + 1).padStart(2, "0")}.${uri.split(".").at(-1)}`,
    type: "image/jpeg",
    path: uri,
  }));

/**
 * Resolves when the insurer has received the claim. If a claim is sent again, the insurer recognises it by its
 * `messageId`.
 */
export async function submitClaim(claim: ClaimState, messageId: string, request: AbortController): Promise<void> {
  const state = store.getState();
  const url = requireSecureAddress(getClaimAddresses(state).submitClaimApiUrl);
  const parts = [
    { name: "claimMetadata", text: JSON.stringify(claimMetadata(claim, getLanguage(state))) },
    ...images(claim.form),
  ];
  const headers = { ...(await tokenHeaders()), "x-jovhk-msgid": messageId, Accept: "application/json" };
  // Without the claim in the state, the customer has signed out. The token may then be the next customer's.
  if (!getClaim(store.getState(), claim.id)) throw LOGGED_OUT;
  const timer = setTimeout(() => request.abort(), MAX_UPLOAD_MS);
  try {
    const reply = await upload(url, { headers, parts, signal: request.signal });
    if (reply.status !== 200 || (await isWebPage(reply))) throw { status: reply.status };
  } finally {
    clearTimeout(timer);
  }
}
