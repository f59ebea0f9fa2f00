import { logQueue } from "@/framework/log/LogQueue";
import { AppInsightsClient } from "@/src/shared/analytics/AppInsightsClient";

/** Adds the customer's id to all log records and telemetry from now on. Pass "" to stop that. */
export function setLogCustomer(jovId: string): void {
  logQueue.setJovId(jovId);
  AppInsightsClient.getInstance().updateAccountId(jovId);
}
