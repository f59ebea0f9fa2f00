import { globalAppConfigs } from "@/framework/globalAppConfigs";
import { whenFirstScreenShown } from "@/framework/navigation/whenFirstScreenShown";
import { AppInsightsClient } from "@/src/shared/analytics/AppInsightsClient";

/** Starts telemetry once the first screen is visible, so that the customer doesn't wait for it. */
export async function startAppInsight(): Promise<void> {
  const { appInsightKey, appInsightCaptureCaughtError, appInsightDisableConsoleLog } = globalAppConfigs();
  if (!appInsightKey) return;
  AppInsightsClient.getInstance().init({
    instrumentationKey: appInsightKey,
    app: "vimo-mobile",
    platform: "app",
    captureCaughtError: appInsightCaptureCaughtError,
    disableConsoleLog: appInsightDisableConsoleLog,
    due: whenFirstScreenShown(),
  });
}
