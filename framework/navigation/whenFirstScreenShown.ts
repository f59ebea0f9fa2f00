import { onNavigationEvent } from "@/platform/navigation/navigation";
import { DEFAULT_SCREEN_NAME } from "../wrappers/DefaultScreen";

/**
 * Resolves when another screen than the splash has appeared. Use it for work that isn't needed for the first screen.
 */
export const whenFirstScreenShown = () =>
  new Promise<void>((resolve) => {
    const end = onNavigationEvent("componentDidAppear", ({ componentName }) => {
      if (componentName === DEFAULT_SCREEN_NAME) return;
      end();
      resolve();
    });
  });
