import { actionRegistry, deepLinkActionRegistry, reducerRegistry, sagaRegistry } from "@/framework/registries";
import { fetchWebinarListRequest } from "@/src/shared/services/actions/webinarActions";
import { deeplinkToWebinar, deeplinkToWebinarWithoutQueue } from "./actions/deepLinkActions";
import { configReducer, definition } from "./definition";
import { webinarReducer } from "./reducers/webinarReducer";
import { deepLinkSaga } from "./sagas/deepLinkSaga";
import { webinarSaga } from "./sagas/webinarSaga";

export { appendServerConfig } from "./definition";

const { moduleName } = definition;

declare module "@/framework/state" {
  interface NamedOperations {
    /** Requests the list of webinars. */
    webinar: typeof fetchWebinarListRequest;
  }
}

export function init(): void {
  reducerRegistry.register(moduleName, "webinar", webinarReducer);
  reducerRegistry.register(moduleName, "config", configReducer);
  sagaRegistry.register(moduleName, "webinar", webinarSaga);
  sagaRegistry.register(moduleName, "deeplink", deepLinkSaga);
  actionRegistry.registerForOthers({ webinar: fetchWebinarListRequest });
  deepLinkActionRegistry.register(null, "vimo-webinar/landing", deeplinkToWebinar);
  deepLinkActionRegistry.register(null, "vimo-webinar/direct", deeplinkToWebinarWithoutQueue);
}
