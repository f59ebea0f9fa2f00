import { getLogger } from "@/framework/log/getLogger";

export const logger = getLogger("vimo-eb");

/** The prefix of the log's process name for each fetch of a policy's details. */
export const FETCH_POLICY_DETAIL = "FETCH_POLICY_DETAIL";
