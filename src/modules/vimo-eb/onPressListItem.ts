import { navigate } from "@/framework/navigation/navigationService";
import { screenRegistry } from "@/framework/registries";
import { warnDevelopers } from "@/framework/warnDevelopers";
import { resolveMultiLangStringByLang } from "@/net/multiLanguage";
import type { EbFeature } from "@/src/shared/policies/group/types";
import type { Policy } from "@/src/shared/policies/policyTypes";
import { onSubmitClaim } from "./claim/onSubmitClaim";
import { definition } from "./definition";
import { policyDetailsScreen } from "./screens/screens";

function findScreen(name: string) {
  const screen = screenRegistry.getScreenByModuleScreen(definition.moduleName, name)?.component;
  if (!screen) throw new Error(`There is no screen "${name}"`);
  return screen;
}

/**
 * Opens one of a policy's services: the screen or the claim form that the configuration names for `itemId`.
 * "policyDetails" opens the policy's details, even if the configuration doesn't list it.
 */
export function onPressListItem(
  componentId: string,
  data: readonly Policy[],
  itemId: string,
  features: readonly EbFeature[],
  language: string,
): void {
  for (const { id, type, screen, label, isHideBottomTabs, ...feature } of features) {
    if (id.toLowerCase() !== itemId) continue;
    if (type === "screen" && screen?.screen) {
      const title = resolveMultiLangStringByLang(label, language);
      navigate(componentId, findScreen(screen.screen), title, { isHideBottomTabs, data });
    }
    if (type === "function" && feature.function) onSubmitClaim(componentId, language, data);
  }
  if (itemId === "policyDetails") navigate(componentId, policyDetailsScreen, "", { data });
  else if (!features.some(({ id }) => id.toLowerCase() === itemId)) {
    warnDevelopers(`Nothing opens: ui.featureList of vimo-eb lacks ${itemId}`);
  }
}
