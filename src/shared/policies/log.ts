import { getLogger } from "@/framework/log/getLogger";

export const logger = getLogger("vimo-insurance");

/** From the request for a feature's policies to the list that shows them. */
export const LOG_FILTERED_POLICY_LIST = "LOG_FILTERED_POLICY_LIST";
