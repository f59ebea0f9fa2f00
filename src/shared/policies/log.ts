import { getLogger } from "@/framework/log/getLogger";

export const logger = getLogger("vimo-insurance");

/** Marks log entries from the request for a feature's policies until its list is complete, and measures the time. */
export const LOG_FILTERED_POLICY_LIST = "LOG_FILTERED_POLICY_LIST";
