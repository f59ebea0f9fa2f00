// The app behind the opening.
import { Provider } from "react-redux";
import { showLogOnConsole } from "@/framework/log/getLogger";
import { store } from "@/framework/store/storeIndex";
import { renewLastAccess } from "@/framework/system/idleTime";
import { AppDefaultBg } from "@/framework/wrappers/AppDefaultBg";
import { DEFAULT_SCREEN_NAME } from "@/framework/wrappers/DefaultScreen";
import { withSecurityScreen } from "@/framework/wrappers/withSecurityScreen";
import { isForDevelopers } from "@/platform/debugClient";
import { PanelHost } from "@/platform/host/PanelHost";
import { UserActivityView } from "@/platform/input/UserActivityView";
import { NavigationHost } from "@/platform/navigation/NavigationHost";
import { startApp } from "./modules/main/startApp";
import { moduleList } from "./modules/moduleList";

interface Props {
  /** The first screen after the splash is drawn, though not yet painted. */
  onOpen(): void;
}

/** The navigation in the phone's window, above it what the phone shows itself, and over all of it the cover. */
export const App = withSecurityScreen(({ onOpen }: Props) => (
  <Provider store={store}>
    <UserActivityView onUse={renewLastAccess}>
      <NavigationHost onScreen={(name) => name !== DEFAULT_SCREEN_NAME && onOpen()}>
        <AppDefaultBg />
      </NavigationHost>
      <PanelHost />
    </UserActivityView>
  </Provider>
));

export function launchApp(): typeof App {
  if (isForDevelopers()) showLogOnConsole();
  startApp(moduleList);
  return App;
}
