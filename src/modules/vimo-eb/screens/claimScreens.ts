// The screens of a claim. The code of each one loads when it's first shown.
import type { ComponentType } from "react";
import { bindScreenInfo } from "@/framework/navigation/screenInfo";
import type { TextKey } from "@/framework/texts";
import { lazyComponent } from "@/src/utils/lazyComponent";
import type { ClaimStep } from "../claim/openClaimStep";
import { definition } from "../definition";
import { ClaimDetails } from "./ClaimDetails";
import { ClaimDocumentsPage } from "./ClaimDocumentsPage";
import { ClaimOutcomePage } from "./ClaimOutcomePage";
import { ClaimReview } from "./ClaimReview";
import { ClaimTermsPage } from "./ClaimTermsPage";
import { ClaimTypeSelection } from "./ClaimTypeSelection";
import "../claim/texts";

const claimScreen = <Props extends object>(
  screenName: ClaimStep,
  load: () => ComponentType<Props>,
  title: TextKey = "UI_EB_SUBMIT_CLAIM_TITLE",
) => bindScreenInfo(definition.moduleName, screenName)(lazyComponent(load, screenName), title);

export const claimScreens = [
  claimScreen("makeNewClaimTypeSelection", () => ClaimTypeSelection),
  claimScreen("makeNewClaim", () => ClaimDetails),
  claimScreen("makeNewClaimUpload", () => ClaimDocumentsPage),
  claimScreen("makeNewClaimReview", () => ClaimReview),
  claimScreen("makeNewClaimTermsConditions", () => ClaimTermsPage, "UI_EB_MAKE_CLAIM_EXPANSION_TNC_TITLE"),
  // Mounted even without a network, because it must block the back button: the claim was already sent.
  Object.assign(
    claimScreen("makeNewClaimConfirmation", () => ClaimOutcomePage),
    { beginsWithoutNetwork: true },
  ),
];
