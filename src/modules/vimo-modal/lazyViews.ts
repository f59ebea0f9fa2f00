import { ACTION_MODAL, FULL_SCREEN_MODAL, TRACKER_SETUP_MODAL } from "@/src/shared/messages/modals/overlays";
import { lazyComponent } from "@/src/utils/lazyComponent";
import { ActionModal } from "./components/ActionModal";
import { FullScreenModal } from "./components/FullScreenModal";
import { TrackerSetupModal } from "./components/TrackerSetupModal";

export const overlays = {
  [ACTION_MODAL]: lazyComponent(() => ActionModal),
  [TRACKER_SETUP_MODAL]: lazyComponent(() => TrackerSetupModal),
  [FULL_SCREEN_MODAL]: lazyComponent(() => FullScreenModal),
};
