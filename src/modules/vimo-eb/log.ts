import { getLogger } from "@/framework/log/getLogger";

export const logger = getLogger("vimo-eb");

/** Begins the name of each fetch of a policy's details. */
export const FETCH_POLICY_DETAIL = "FETCH_POLICY_DETAIL";
