// Photos that a claim names and the phone no longer has. The insurer would never get the claim.
import { store } from "@/framework/store/storeIndex";
import { t } from "@/framework/texts";
import { alert } from "@/platform/dialogs/dialogs";
import { exists } from "@/platform/storage/files";
import type { EBClaimForm } from "@/src/shared/policies/group/claimTypes";
import { getClaim } from "@/src/shared/policies/group/selectors";
import { removeDocument } from "./changeClaim";
import { photosOf } from "./claimRules";
import { reviewedDocuments } from "./reviewClaim";
import "./texts";

async function findLost(form: EBClaimForm) {
  const photos = photosOf(form);
  // One that nobody can look for may well be there.
  const isThere = await Promise.all(photos.map(({ uri }) => exists(uri).catch(() => true)));
  return photos.filter((_photo, index) => !isThere[index]);
}

/** The boxes' labels, without the star of those that have to be filled. */
const boxesOf = (form: EBClaimForm, lost: readonly { category: string }[]): string =>
  reviewedDocuments(form)
    .filter((box) => lost.some(({ category }) => category === box.category))
    .map(({ label }) => label.replace(/^\*\s*/, ""))
    .join("\n");

/** They leave the claim once the customer has read which boxes to fill again. False when there were any. */
export async function hasAllPhotos(claimId: string): Promise<boolean> {
  const form = getClaim(store.getState(), claimId)?.form ?? {};
  const lost = await findLost(form);
  if (lost.length === 0) return true;
  const answer = await alert({
    title: t("UI_EB_MAKE_CLAIM_PHOTOS_LOST"),
    message: boxesOf(form, lost),
    buttons: [{ text: t("UI_OK") }],
  });
  if (answer !== null) for (const { category, uri } of lost) removeDocument(claimId, category, { uri });
  return false;
}
