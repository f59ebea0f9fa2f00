// Starts the app behind the before-login skeleton.
import { Provider } from "react-redux";
import { showLogOnConsole } from "@/framework/log/getLogger";
import { store } from "@/framework/store/storeIndex";
import { recordActivity } from "@/framework/system/idleTime";
import { AppDefaultBg } from "@/framework/wrappers/AppDefaultBg";
import { DEFAULT_SCREEN_NAME } from "@/framework/wrappers/DefaultScreen";
import { withSecurityScreen } from "@/framework/wrappers/withSecurityScreen";
import { isDeveloperBuild } from "@/platform/developerTools";
import { PanelHost } from "@/platform/host/PanelHost";
import { UserActivityView } from "@/platform/input/UserActivityView";
import { NavigationHost } from "@/platform/navigation/NavigationHost";
import { startApp } from "./modules/main/startApp";
import { moduleList } from "./modules/moduleList";

interface Props {
  /** Called for each screen after the splash, before it's painted. `AppRoot` only needs the first call. */
  onOpen(): void;
}

/** From bottom to top: the navigation, panels such as questions and pickers, and the security cover. */
export const App = withSecurityScreen(({ onOpen }: Props) => (
  <Provider store={store}>
    <UserActivityView onUse={recordActivity}>
      <NavigationHost onScreen={(name) => name !== DEFAULT_SCREEN_NAME && onOpen()}>
        <AppDefaultBg />
      </NavigationHost>
      <PanelHost />
    </UserActivityView>
  </Provider>
));

export function launchApp(): typeof App {
  if (isDeveloperBuild()) showLogOnConsole();
  startApp(moduleList);
  return App;
}
