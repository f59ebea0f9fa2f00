// Wraps a screen so that it fetches the system status each time it appears.
import { useScreenEvents } from "@/framework/navigation/useScreenEvents";
import { store } from "@/framework/store/storeIndex";
import { fetchSystemStatusRequest } from "@/framework/system/appActions";
import { createWrapper, type Wrapper } from "@/framework/wrappers/wrapper";

export const withSystemConfig = (): Wrapper =>
  createWrapper("withSystemConfig", (Screen) => {
    return function WithSystemConfig(props: { componentId: string }) {
      useScreenEvents(props.componentId, { componentDidAppear: () => store.dispatch(fetchSystemStatusRequest()) });
      return <Screen {...props} />;
    };
  });
