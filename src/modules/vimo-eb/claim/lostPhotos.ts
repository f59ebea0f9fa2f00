// Finds photos that a claim names but the phone no longer has. With such a photo, the claim can't be sent.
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
  // If the check fails, the photo may still be there.
  const found = await Promise.all(photos.map(({ uri }) => exists(uri).catch(() => true)));
  return photos.filter((_photo, index) => !found[index]);
}

/** Returns the labels of the boxes with lost photos, without the star that marks required ones. */
const boxesOf = (form: EBClaimForm, lost: readonly { category: string }[]): string =>
  reviewedDocuments(form)
    .filter((box) => lost.some(({ category }) => category === box.category))
    .map(({ label }) => label.replace(/^\*\s*/, ""))
    .join("\n");

/**
 * Resolves with true if the phone still has all photos of the claim. Otherwise an alert names the boxes whose photos
 * are missing. Once the customer has read it, these photos are removed from the claim.
 */
export async function checkPhotos(claimId: string): Promise<boolean> {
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
