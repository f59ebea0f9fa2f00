import { ACTION_MODAL, FULL_SCREEN_MODAL, TRACKER_SETUP_MODAL } from "@/src/shared/messages/modals/overlays";
import { lateComponent } from "@/src/utils/lateComponent";
import { ActionModal } from "./components/ActionModal";
import { FullScreenModal } from "./components/FullScreenModal";
import { TrackerSetupModal } from "./components/TrackerSetupModal";

export const overlays = {
  [ACTION_MODAL]: lateComponent(() => ActionModal),
  [TRACKER_SETUP_MODAL]: lateComponent(() => TrackerSetupModal),
  [FULL_SCREEN_MODAL]: lateComponent(() => FullScreenModal),
};
