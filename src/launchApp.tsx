// The app behind the opening.
import { Provider } from "react-redux";
import { store } from "@/framework/store/storeIndex";
import { AppDefaultBg } from "@/framework/wrappers/AppDefaultBg";
import { DEFAULT_SCREEN_NAME } from "@/framework/wrappers/DefaultScreen";
import { NavigationHost } from "@/platform/navigation/NavigationHost";
import { PhoneHost } from "@/platform/PhoneHost";
import { startApp } from "./modules/main/startApp";
import { moduleList } from "./modules/moduleList";

interface Props {
  /** The first screen after the splash is drawn, though not yet painted. */
  onOpen(): void;
}

/** The navigation in the phone's window, and above it what the phone shows itself. */
export function App({ onOpen }: Props) {
  return (
    <Provider store={store}>
      <NavigationHost onScreen={(name) => name !== DEFAULT_SCREEN_NAME && onOpen()}>
        <AppDefaultBg />
      </NavigationHost>
      <PhoneHost />
    </Provider>
  );
}

export function launchApp(): typeof App {
  startApp(moduleList);
  return App;
}
