import { store } from "@/framework/store/storeIndex";
import { t } from "@/framework/texts";
import { alert } from "@/platform/dialogs/dialogs";
import { removeClaim } from "../actions/claimActions";
import { removePhotos } from "./photoFiles";
import "./texts";

const DELETE = 1;

/** Asks the customer first. Resolves with true if the claim and its photos were deleted. */
export async function deleteClaim(claimId: string): Promise<boolean> {
  const answer = await alert({
    title: t("UI_EB_MAKE_CLAIM_DROP"),
    message: t("UI_EB_MAKE_CLAIM_DROP_MESSAGE"),
    buttons: [{ text: t("UI_CANCEL"), style: "cancel" }, { text: t("UI_EB_MAKE_CLAIM_DROP_BUTTON") }],
  });
  if (answer !== DELETE) return false;
  store.dispatch(removeClaim({ claimId }));
  removePhotos(claimId);
  return true;
}
