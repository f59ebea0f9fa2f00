import { actionRegistry, reducerRegistry, sagaRegistry } from "@/framework/registries";
import { definition } from "./definition";
import { configReducer } from "./reducers/configReducer";
import { overlayReducer } from "./reducers/overlayReducer";
import { overlaySaga } from "./sagas/overlaySaga";
import * as selectors from "./selectors";
import "./texts";

export { appendServerConfig } from "./definition";

export function init(): void {
  const { moduleName } = definition;
  reducerRegistry.register(moduleName, "config", configReducer);
  reducerRegistry.register(moduleName, "overlay", overlayReducer);
  sagaRegistry.register(moduleName, "overlay", overlaySaga);

  actionRegistry.register(null, "getNumOfBottomTabs", selectors.getNumOfBottomTabs);
  actionRegistry.register(null, "getSelectedTabIndex", selectors.getSelectedTabIndex);
  actionRegistry.register(null, "getUnselectedTabIndex", selectors.getUnselectedTabIndex);
  actionRegistry.register(null, "getHomeAppeared", selectors.getHomeAppeared);
  actionRegistry.register(null, "getHideChatbotIcon", selectors.getHideChatbotIcon);
  actionRegistry.register(null, "getShowBottomTabs", selectors.getShowBottomTabs);
}
