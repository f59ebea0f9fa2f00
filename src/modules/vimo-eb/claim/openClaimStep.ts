import { navigate } from "@/framework/navigation/navigationService";
import { screenRegistry } from "@/framework/registries";
import { t } from "@/framework/texts";
import { definition } from "../definition";

/** Pushes one of the claim's screens, by its name. */
export function openClaimStep(
  componentId: string,
  screenName: string,
  properties: object,
  title = t("UI_EB_SUBMIT_CLAIM_TITLE"),
) {
  const screen = screenRegistry.getScreenByModuleScreen(definition.moduleName, screenName);
  return navigate(componentId, screen?.component, title, properties);
}
