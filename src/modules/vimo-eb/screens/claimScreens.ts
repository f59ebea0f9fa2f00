// The steps of a claim. Each is evaluated when it first shows.
import type { ComponentType } from "react";
import { bindScreenInfo } from "@/framework/navigation/screenInfo";
import type { TextKey } from "@/framework/texts";
import { lateComponent } from "@/src/utils/lateComponent";
import type { ClaimStep } from "../claim/openClaimStep";
import { definition } from "../definition";
import "../claim/texts";

const claimScreen = <Props extends object>(
  screenName: ClaimStep,
  load: () => ComponentType<Props>,
  title: TextKey = "UI_EB_SUBMIT_CLAIM_TITLE",
) => bindScreenInfo(definition.moduleName, screenName)(lateComponent(load, screenName), title);

export const claimScreens = [
  claimScreen(
    "makeNewClaimTypeSelection",
    () => (require("./ClaimTypeSelection") as typeof import("./ClaimTypeSelection")).ClaimTypeSelection,
  ),
  claimScreen("makeNewClaim", () => (require("./ClaimDetails") as typeof import("./ClaimDetails")).ClaimDetails),
  claimScreen("makeNewClaimUpload", () => (require("./ClaimUpload") as typeof import("./ClaimUpload")).ClaimUpload),
  claimScreen("makeNewClaimReview", () => (require("./ClaimReview") as typeof import("./ClaimReview")).ClaimReview),
  claimScreen(
    "makeNewClaimTermsConditions",
    () => (require("./ClaimTerms") as typeof import("./ClaimTerms")).ClaimTerms,
    "UI_EB_MAKE_CLAIM_EXPANSION_TNC_TITLE",
  ),
  // Without network it has to be there all the same: it takes the back key.
  Object.assign(
    claimScreen(
      "makeNewClaimConfirmation",
      () => (require("./ClaimConfirmation") as typeof import("./ClaimConfirmation")).ClaimConfirmation,
    ),
    { beginsWithoutNetwork: true },
  ),
];
