import { getLogger } from "../log/getLogger";

export const logger = getLogger("system");

/** Log process for fetching the public configuration. */
export const PRE_LOGIN = "PRE_LOGIN";
/** Log process for fetching the system status. */
export const SYSTEM_STATUS = "SYSTEM_STATUS";
