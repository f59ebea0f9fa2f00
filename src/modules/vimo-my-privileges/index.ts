import { actionRegistry, reducerRegistry, screenRegistry } from "@/framework/registries";
import { tabScreen } from "@/src/utils/tabScreen";
import { configReducer, definition } from "./definition";
import { meetOurConsultantReducer } from "./reducers/meetOurConsultantReducer";
import { myPrivilegesReducer } from "./reducers/myPrivilegesReducer";
import { myPrivilegesScreen } from "./screens/myPrivilegesScreen";
import { getMyPrivilegesOverlayRedDotMaxCount, getMyPrivilegesRedDotMaxCount } from "./selectors";
import "./texts";

export { appendServerConfig } from "./definition";

const { moduleName } = definition;

export function init(): void {
  reducerRegistry.register(moduleName, "config", configReducer);
  reducerRegistry.register(moduleName, "meetOurConsultant", meetOurConsultantReducer);
  reducerRegistry.register(moduleName, "privileges", myPrivilegesReducer);
  screenRegistry.register(tabScreen(myPrivilegesScreen));
  actionRegistry.registerAll({ getMyPrivilegesRedDotMaxCount, getMyPrivilegesOverlayRedDotMaxCount });
}
