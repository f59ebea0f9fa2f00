import { registerCustomOverlayWithRedux } from "@/framework/navigation/navigationService";
import { actionRegistry, reducerRegistry, sagaRegistry, screenRegistry } from "@/framework/registries";
import { withTimeout } from "@/framework/wrappers/withTimeout";
import { lineSaga } from "@/src/modules/vimo-insurance/policies/lineSaga";
import { lateComponent } from "@/src/utils/lateComponent";
import { configReducer, definition, SENDING_OVERLAY_ID } from "./definition";
import { ebLine } from "./policyLine";
import { claimReducer } from "./reducers/claimReducer";
import { policyReducer } from "./reducers/policyReducer";
import { claimScreens } from "./screens/claimScreens";
import { getFeatureList, getIsNoPolicyFound, getPolicyError } from "./selectors";
import "./texts";

export { appendServerConfig } from "./definition";

const { moduleName } = definition;

const SendingOverlay = lateComponent(
  () => (require("./components/SendingOverlay") as typeof import("./components/SendingOverlay")).SendingOverlay,
  "SendingOverlay",
);

const policySaga = lineSaga(ebLine);

export function init(): void {
  reducerRegistry.register(moduleName, "config", configReducer);
  reducerRegistry.register(moduleName, "policy", policyReducer);
  reducerRegistry.register(moduleName, "claim", claimReducer);
  sagaRegistry.register(moduleName, "policy", policySaga);
  for (const screen of claimScreens) screenRegistry.register(withTimeout(screen));
  registerCustomOverlayWithRedux(SENDING_OVERLAY_ID, SendingOverlay);
  actionRegistry.register(moduleName, "getIsNoPolicyFound", getIsNoPolicyFound);
  actionRegistry.register(moduleName, "getPolicyError", getPolicyError);
  actionRegistry.register(moduleName, "getFeatureList", getFeatureList);
}
