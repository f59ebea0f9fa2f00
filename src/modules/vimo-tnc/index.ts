import {
  actionRegistry,
  diagnosticComponentRegistry,
  localAuthComponentRegistry,
  reducerRegistry,
  sagaRegistry,
  screenRegistry,
} from "@/framework/registries";
import { withTimeout } from "@/framework/wrappers/withTimeout";
import { putTncStateRequest } from "./actions/featuresActions";
import { TncDiagnostic } from "./components/TncDiagnostic";
import { TncSection } from "./components/TncSection";
import { configReducer, definition } from "./definition";
import { tncSaga } from "./sagas/tncSaga";
import { tncScreenBinding } from "./screens/tncScreen";
import { getTncState } from "./selectors";

export { appendServerConfig } from "./definition";

const { moduleName } = definition;

const LAST = 999999;

export function init(): void {
  reducerRegistry.register(moduleName, "config", configReducer);
  actionRegistry.register(null, "getTncState", getTncState);
  actionRegistry.register(null, "putTncStateRequest", putTncStateRequest);
  screenRegistry.register(withTimeout(tncScreenBinding));
  sagaRegistry.register(moduleName, "tnc", tncSaga);
  localAuthComponentRegistry.register(moduleName, TncSection, LAST, null, "tncSection");
  diagnosticComponentRegistry.register(moduleName, TncDiagnostic, 0);
}
