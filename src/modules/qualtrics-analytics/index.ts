import { deepLinkActionRegistry, reducerRegistry, sagaRegistry } from "@/framework/registries";
import { deeplinkToQualtricsIntercept } from "./actions/deepLinkActions";
import { configReducer, definition } from "./definition";
import { qualtricsReducer } from "./reducers/qualtricsReducer";
import { deepLinkSaga } from "./sagas/deepLinkSaga";
import { qualtricsSaga } from "./sagas/qualtricsSaga";

export { appendServerConfig } from "./definition";
export { initialConfig } from "./initialConfig";

const { moduleName } = definition;

export function init(): void {
  reducerRegistry.register(moduleName, "config", configReducer);
  reducerRegistry.register(moduleName, moduleName, qualtricsReducer, { outlivesCustomer: true });
  sagaRegistry.register(moduleName, moduleName, qualtricsSaga);
  sagaRegistry.register(moduleName, "deeplink", deepLinkSaga);
  deepLinkActionRegistry.register(null, moduleName, deeplinkToQualtricsIntercept);
}
