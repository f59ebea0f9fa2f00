import {
  actionRegistry,
  deepLinkActionRegistry,
  reducerRegistry,
  sagaRegistry,
  screenRegistry,
} from "@/framework/registries";
import { withTimeout } from "@/framework/wrappers/withTimeout";
import { deepLinkToVimoChat } from "./actions/deepLinkActions";
import { definition } from "./definition";
import { showLiveChatButton, withFloatingActionButton } from "./floatingButton/withFloatingActionButton";
import { configReducer } from "./reducers/configReducer";
import { tabBarReducer } from "./reducers/tabBarReducer";
import { deepLinkSaga } from "./sagas/deepLinkSaga";
import { tabBarSaga } from "./sagas/tabBarSaga";
import { chatbotScreen } from "./screens/chatbotScreen";
import * as selectors from "./selectors";
import "./texts";

export { appendServerConfig } from "./definition";

export function init(): void {
  const { moduleName } = definition;
  reducerRegistry.register(moduleName, "config", configReducer);
  reducerRegistry.register(moduleName, "overlay", tabBarReducer);
  screenRegistry.register(withTimeout(chatbotScreen));
  sagaRegistry.register(moduleName, "deepLink", deepLinkSaga);
  sagaRegistry.register(moduleName, "overlay", tabBarSaga);

  const { getNumOfBottomTabs, getSelectedTabIndex, getUnselectedTabIndex } = selectors;
  const { getHideChatbotIcon, getShowBottomTabs, getHomeAppeared } = selectors;
  actionRegistry.registerAll({
    getNumOfBottomTabs,
    getSelectedTabIndex,
    getUnselectedTabIndex,
    getHideChatbotIcon,
    getShowBottomTabs,
  });
  actionRegistry.registerForOthers({
    wrapFloatingActionButton: withFloatingActionButton,
    showLiveChatButton,
    getHomeAppeared,
  });
  deepLinkActionRegistry.register(null, "vimo-chat", deepLinkToVimoChat);
}
