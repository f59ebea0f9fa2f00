import { logQueue } from "@/framework/log/LogQueue";
import { AppInsightsClient } from "@/src/shared/analytics/AppInsightsClient";

/** Log records and telemetry carry this id from now on. Without one they're nobody's. */
export function nameCustomer(jovId: string): void {
  logQueue.setJovId(jovId);
  AppInsightsClient.getInstance().updateAccountId(jovId);
}
