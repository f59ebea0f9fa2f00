import { navigate } from "@/framework/navigation/navigationService";
import { screenRegistry } from "@/framework/registries";
import { definition } from "../definition";

export type ClaimStep =
  | "makeNewClaimTypeSelection"
  | "makeNewClaim"
  | "makeNewClaimUpload"
  | "makeNewClaimReview"
  | "makeNewClaimTermsConditions"
  | "makeNewClaimConfirmation";

/** Pushes one of the claim's screens, by its name. */
export function openClaimStep(componentId: string, screenName: ClaimStep, properties: object) {
  const screen = screenRegistry.getScreenByModuleScreen(definition.moduleName, screenName);
  return navigate(componentId, screen?.component, "", properties);
}
