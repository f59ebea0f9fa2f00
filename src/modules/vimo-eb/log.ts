import { getLogger } from "@/framework/log/getLogger";

export const logger = getLogger("vimo-eb");

/** In the log, the process names of all requests for a policy's details begin with this. */
export const FETCH_POLICY_DETAIL = "FETCH_POLICY_DETAIL";
