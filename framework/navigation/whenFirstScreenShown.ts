import { on } from "@/platform/navigation/navigation";
import { DEFAULT_SCREEN_NAME } from "../wrappers/DefaultScreen";

/** Kept when something else than the splash has come into view. Until then the customer waits for everything else. */
export const whenFirstScreenShown = () =>
  new Promise<void>((resolve) => {
    const end = on("componentDidAppear", ({ componentName }) => {
      if (componentName === DEFAULT_SCREEN_NAME) return;
      end();
      resolve();
    });
  });
