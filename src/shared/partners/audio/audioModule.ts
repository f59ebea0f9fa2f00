import { bindScreenInfo } from "@/framework/navigation/screenInfo";
import { actionRegistry, reducerRegistry, sagaRegistry, screenRegistry } from "@/framework/registries";
import { withTimeout } from "@/framework/wrappers/withTimeout";
import { lazyComponent } from "@/src/utils/lazyComponent";
import { registerPageLink } from "../partnerLinks";
import { partnerModule } from "../partnerModule";
import { AudioPage } from "./AudioPage";
import { savePlaybackPositions } from "./savePlaybackPositions";
import { createTrackState } from "./tracks";

interface Options {
  moduleName: string;
  screenName: string;
  link: { path: string; name: string };
}

/**
 * Creates the feature of a partner with sounds, which continue while the customer uses the rest of the app. The
 * privileges feature shows its details page.
 */
export function audioModule({ moduleName, screenName, link }: Options) {
  const partner = partnerModule(moduleName, { hasDetails: false });
  const { tracksReducer, getTrackState, setTrackState } = createTrackState(moduleName);
  const screen = bindScreenInfo(moduleName, screenName)(
    lazyComponent(() => AudioPage),
    null,
  );

  const init = () => {
    partner.init();
    reducerRegistry.register(moduleName, "tracks", tracksReducer);
    // All partners share this saga.
    sagaRegistry.register(null, "trackPlayer", savePlaybackPositions);
    screenRegistry.register(withTimeout(screen));
    registerPageLink({ moduleName, screen, ...link });
    actionRegistry.registerAll({ getTrackState, setTrackState });
  };
  return { ...partner, init };
}
