// Runs once the app's code is loaded, and prepares everything for the first launch.
import type { ModuleList } from "@/framework/featureIndex";
import { runFeatureHooks, setModuleList } from "@/framework/loadModules";
import { registerComponentsWithRedux, registerRoot } from "@/framework/navigation/navigationService";
import { screenRegistry } from "@/framework/registries";
import { saveSlice } from "@/framework/store/saveSlice";
import { store } from "@/framework/store/storeIndex";
import { appReducer } from "@/framework/system/appReducer";
import { t } from "@/framework/texts";
import { setBottomTabsWrapper } from "@/framework/wrappers/wrapDefaultHOC";
import { installErrorToJson } from "@/net/errorToJson";
import { isDeveloperBuild } from "@/platform/developerTools";
import { trackClickBanner } from "@/src/shared/analytics/actions/analyticsEvents";
import { withGaClickCtaBtn } from "@/src/shared/analytics/actions/withGaClickCtaBtn";
import { PagePolicies } from "@/src/shared/policies/webPages/PagePolicies";
import { setPolicyPart } from "@/src/shared/webPages/container/policyPart";
import { type HostFunctions, hostFunctions } from "@/vimo-mobile-stylesheet/app/hostFunctions";
import { buildStyleVariables } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { withBottomTabs } from "./components/withBottomTabs";
import { registerDebugCommands } from "./debugCommands";
import { definition } from "./definition";
import { startIdleClock } from "./idleLock";
import { init } from "./index";
import { PhoneReports } from "./PhoneReports";
import { tagClick } from "./tagClick";

/** Hands over what the lower layers need, but can't import. */
function passToLowerLayers(moduleList: ModuleList): void {
  setModuleList(moduleList);
  setBottomTabsWrapper(withBottomTabs);
  setPolicyPart((screen) => new PagePolicies(screen));
  Object.assign(hostFunctions, { tagClick, t, trackClickBanner, withGaClickCtaBtn } satisfies HostFunctions);
}

export function startApp(moduleList: ModuleList): void {
  installErrorToJson();
  buildStyleVariables();
  passToLowerLayers(moduleList);
  runFeatureHooks("start");
  new PhoneReports(store);
  startIdleClock();
  if (isDeveloperBuild()) registerDebugCommands();

  // The launch restores the saved state, so all saved reducers must be registered before.
  saveSlice("app", appReducer, { outlivesCustomer: true });
  init();
  for (const { registerPersistedReducer } of moduleList.values()) registerPersistedReducer?.();

  registerComponentsWithRedux(screenRegistry.getScreensByModule(definition.moduleName));
  registerRoot();
}
