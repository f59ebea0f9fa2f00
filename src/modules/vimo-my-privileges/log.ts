import { getLogger } from "@/framework/log/getLogger";

export const logger = getLogger("vimo-my-privileges");
export const LOG_TYPE_NAME_MY_PRIVILEGES_STAGE_API = "MY_PRIVILEGES_STAGE_API";
