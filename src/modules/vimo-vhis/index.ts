import { actionRegistry, reducerRegistry, sagaRegistry } from "@/framework/registries";
import { configReducer, definition } from "./definition";
import { vhisDisclaimerReducer } from "./reducers/vhisDisclaimerReducer";
import { jovGoalSaga } from "./sagas/jovGoalSaga";
import { vhisDisclaimerSaga } from "./sagas/vhisDisclaimerSaga";
import { getDisclaimerState, getIsGetJovGoalPoliciesSuccess, getJovGoalPolicies } from "./selectors";

export { appendServerConfig } from "./definition";

const { moduleName } = definition;

export function init(): void {
  reducerRegistry.register(moduleName, "config", configReducer);
  reducerRegistry.register(moduleName, "vhisDisclaimer", vhisDisclaimerReducer);
  sagaRegistry.register(moduleName, "jovGoal", jovGoalSaga);
  sagaRegistry.register(moduleName, "vhisDisclaimer", vhisDisclaimerSaga);
  actionRegistry.registerAll({ getDisclaimerState, getJovGoalPolicies, getIsGetJovGoalPoliciesSuccess });
}
