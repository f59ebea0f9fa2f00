import { actionRegistry, policyCardRegistry, reducerRegistry, sagaRegistry } from "@/framework/registries";
import { lineReducer } from "@/src/modules/vimo-insurance/policies/lineReducer";
import { lineSaga } from "@/src/modules/vimo-insurance/policies/lineSaga";
import { lateComponent } from "@/src/utils/lateComponent";
import { configReducer, definition } from "./definition";
import { lifeLine } from "./policyLine";
import { getIsNoPolicyFound, getPolicyError } from "./selectors";

export { appendServerConfig } from "./definition";

const { moduleName } = definition;

const cards = () => require("./cards") as typeof import("./cards");
const PolicySection = lateComponent(() => cards().PolicySection, "PolicySection");
const LapsedPolicySection = lateComponent(() => cards().LapsedPolicySection, "LapsedPolicySection");

const policyReducer = lineReducer(lifeLine, {
  policyListMap: {},
  fetchPolicyErrorMap: {},
  noPolicyFound: true,
  error: {},
});
const policySaga = lineSaga(lifeLine);

export function init(): void {
  reducerRegistry.register(moduleName, "config", configReducer);
  reducerRegistry.register(moduleName, "policy", policyReducer);
  sagaRegistry.register(moduleName, "policy", policySaga);
  policyCardRegistry.register(moduleName, PolicySection, 100, null, "VimoLifePolicySection");
  policyCardRegistry.register(moduleName, LapsedPolicySection, 220, null, "VimoLifeLapsedPolicySection");
  actionRegistry.register(moduleName, "getIsNoPolicyFound", getIsNoPolicyFound);
  actionRegistry.register(moduleName, "getPolicyError", getPolicyError);
}
