// Messages of the system, laid over whatever screen is in view. That screen stays usable.
import {
  dismissCustomOverlay,
  registerCustomOverlayWithRedux,
  showCustomOverlay,
} from "@/framework/navigation/navigationService";
import { lateComponent } from "@/src/utils/lateComponent";
import { SYSTEM_MESSAGE_ID } from "./definition";

const SystemMessageOverlay = lateComponent(() => require("./components/SystemMessageOverlay").SystemMessageOverlay);

export function showSystemMessageOverlay(title?: string, description?: string, iconKey?: string): void {
  registerCustomOverlayWithRedux(SYSTEM_MESSAGE_ID, SystemMessageOverlay);
  showCustomOverlay(
    SYSTEM_MESSAGE_ID,
    { title, description, iconKey },
    {
      statusBar: { style: "light" },
      overlay: { interceptTouchOutside: false },
      layout: { componentBackgroundColor: "transparent" },
    },
  );
}

export const closeSystemMessageOverlay = (): void => dismissCustomOverlay(SYSTEM_MESSAGE_ID);
