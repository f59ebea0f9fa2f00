// What the system draws: the navigation in the phone's window, and above it what the phone shows itself.
import { Provider } from "react-redux";
import { store } from "@/framework/store/storeIndex";
import { AppDefaultBg } from "@/framework/wrappers/AppDefaultBg";
import { NavigationHost } from "@/platform/navigation/NavigationHost";
import { WindowProvider } from "@/platform/os";
import { PhoneHost } from "@/platform/PhoneHost";

export function AppRoot() {
  return (
    <Provider store={store}>
      <WindowProvider>
        <NavigationHost>
          <AppDefaultBg />
        </NavigationHost>
        <PhoneHost />
      </WindowProvider>
    </Provider>
  );
}
