// Messages of the system, laid over whatever screen is in view. That screen stays usable.
import { dismissCustomOverlay, showCustomOverlay } from "@/framework/navigation/navigationService";
import { systemMessage } from "@/src/utils/overlayNames";

/** The system module registers it. */
export const SYSTEM_MESSAGE_ID = `system/${systemMessage}`;

export function showSystemMessageOverlay(title?: string, description?: string, iconKey?: string): void {
  showCustomOverlay(
    SYSTEM_MESSAGE_ID,
    { title, description, iconKey },
    {
      overlay: { interceptTouchOutside: false },
      layout: { componentBackgroundColor: "transparent" },
    },
  );
}

export const closeSystemMessageOverlay = (): void => dismissCustomOverlay(SYSTEM_MESSAGE_ID);
