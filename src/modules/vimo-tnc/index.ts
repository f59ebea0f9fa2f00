import {
  actionRegistry,
  diagnosticComponentRegistry,
  reducerRegistry,
  sagaRegistry,
  screenRegistry,
} from "@/framework/registries";
import { withTimeout } from "@/framework/wrappers/withTimeout";
import { putTncStateRequest } from "./actions/tncActions";
import { TncDiagnostic } from "./components/TncDiagnostic";
import { configReducer, definition } from "./definition";
import { askForTerms } from "./sagas/askForTerms";
import { tncSaga } from "./sagas/tncSaga";
import { tncScreenBinding } from "./screens/tncScreen";
import { getTncState } from "./selectors";

export { appendServerConfig } from "./definition";

const { moduleName } = definition;

export function init(): void {
  reducerRegistry.register(moduleName, "config", configReducer);
  actionRegistry.registerAll({ askForTerms });
  actionRegistry.registerForOthers({ getTncState, putTncStateRequest });
  screenRegistry.register(withTimeout(tncScreenBinding));
  sagaRegistry.register(moduleName, "tnc", tncSaga);
  diagnosticComponentRegistry.register(moduleName, TncDiagnostic, 0);
}
