import { globalAppConfigs } from "@/framework/globalAppConfigs";
import { DEFAULT_SCREEN_NAME } from "@/framework/wrappers/DefaultScreen";
import { on } from "@/platform/navigation/navigation";
import { AppInsightsClient } from "./AppInsightsClient";

/** Kept when something else than the splash has come into view. */
const firstScreen = () =>
  new Promise<void>((resolve) => {
    const end = on("componentDidAppear", ({ componentName }) => {
      if (componentName === DEFAULT_SCREEN_NAME) return;
      end();
      resolve();
    });
  });

/** The customer waits for the first screen, and nobody for telemetry. */
export async function startAppInsight(): Promise<void> {
  const { appInsightKey, appInsightCaptureCaughtError, appInsightDisableConsoleLog } = globalAppConfigs();
  if (!appInsightKey) return;
  AppInsightsClient.getInstance().init({
    instrumentationKey: appInsightKey,
    app: "vimo-mobile",
    platform: "app",
    captureCaughtError: appInsightCaptureCaughtError,
    disableConsoleLog: appInsightDisableConsoleLog,
    due: firstScreen(),
  });
}
