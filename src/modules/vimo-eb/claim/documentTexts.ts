// The names of a claim's documents.
import { type KeyAfter, t } from "@/framework/texts";
import type { EBClaimForm } from "@/src/shared/policies/group/claimTypes";
import { HERBALIST, needsReferral } from "./claimRules";
import "./texts";

const text = (name: KeyAfter<"UI_EB_MAKE_CLAIM_EXPANSION_UPLOAD_DOCS_">) =>
  t(`UI_EB_MAKE_CLAIM_EXPANSION_UPLOAD_DOCS_${name}`);

export const receiptLabel = ({ consultationType }: EBClaimForm): string =>
  text(consultationType === HERBALIST ? "HERBALIST" : "OFFICIAL");

export const referralLabel = (form: EBClaimForm): string =>
  text(needsReferral(form) ? "REFERRAL_REQUIRED" : "REFERRAL");

/** Returns "Document 1" for the first photo in a category, in both languages. */
export const documentName = (position: number): string => `Document\u00a0${position}`;
