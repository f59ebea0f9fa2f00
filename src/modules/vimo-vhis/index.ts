import { actionRegistry, reducerRegistry } from "@/framework/registries";
import { configReducer, definition } from "./definition";
import { vhisDisclaimerReducer } from "./reducers/vhisDisclaimerReducer";
import { getDisclaimerState, getIsGetJovGoalPoliciesSuccess, getJovGoalPolicies } from "./selectors";

export { appendServerConfig } from "./definition";

const { moduleName } = definition;

export function init(): void {
  reducerRegistry.register(moduleName, "config", configReducer);
  reducerRegistry.register(moduleName, "vhisDisclaimer", vhisDisclaimerReducer);
  actionRegistry.registerAll({ getDisclaimerState, getJovGoalPolicies, getIsGetJovGoalPoliciesSuccess });
}
