import { getLogger } from "../log/getLogger";

export const logger = getLogger("system");

/** The steps of obtaining the configuration before login. */
export const PRE_LOGIN = "PRE_LOGIN";
/** The steps of fetching the system status. */
export const SYSTEM_STATUS = "SYSTEM_STATUS";
