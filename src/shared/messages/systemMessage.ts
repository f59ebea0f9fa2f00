// Shows a system message over the current screen, which stays usable.
import { dismissCustomOverlay, showCustomOverlay } from "@/framework/navigation/navigationService";
import { systemMessage } from "@/src/utils/overlayNames";

/** The system feature registers this overlay. */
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
