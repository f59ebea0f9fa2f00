import { logQueue } from "@/framework/log/LogQueue";
import { AppInsightsClient } from "@/src/shared/analytics/AppInsightsClient";

/** Adds the customer's id to all log records and telemetry from now on. With "", they have no id. */
export function setLogCustomer(jovId: string): void {
  logQueue.setJovId(jovId);
  AppInsightsClient.getInstance().updateAccountId(jovId);
}
