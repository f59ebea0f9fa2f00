import {
  actionRegistry,
  deepLinkActionRegistry,
  reducerRegistry,
  sagaRegistry,
  screenRegistry,
} from "@/framework/registries";
import { fetchEhubPayload } from "@/src/shared/partners/actions/ehubActions";
import * as selectors from "@/src/shared/partners/selectors";
import { customerScreen } from "@/src/utils/tabScreen";
import { deepLinkToEHubDetailsPageAction, deepLinkToEHubPageAction } from "./actions/deepLinkActions";
import { configReducer, definition } from "./definition";
import { ehubReducer } from "./ehubReducer";
import { deeplinkSaga } from "./saga";
import { ehubContainer, ehubDetailsContainer } from "./screens/screens";

export { appendServerConfig } from "./definition";

const { moduleName } = definition;

export function init(): void {
  reducerRegistry.register(moduleName, "config", configReducer);
  reducerRegistry.register(moduleName, "eHub", ehubReducer);
  for (const screen of [ehubContainer, ehubDetailsContainer]) screenRegistry.register(customerScreen(screen));
  sagaRegistry.register(moduleName, "deeplinkSaga", deeplinkSaga);
  deepLinkActionRegistry.register(null, "vimo-e-hub/list", deepLinkToEHubPageAction);
  deepLinkActionRegistry.register(null, "vimo-e-hub/details", deepLinkToEHubDetailsPageAction);
  const { getEHubAuthTokenAPIEndpoint, getEHubAuthTokenParamName, getAuthTokenPayload, getAuthTokenParamName } =
    selectors;
  actionRegistry.registerForOthers({
    getEHubAuthTokenAPIEndpoint,
    getEHubAuthTokenParamName,
    getAuthTokenPayload,
    getAuthTokenParamName,
    fetchEhubPayload,
  });
}
