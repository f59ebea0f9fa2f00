import { getLogger } from "@/framework/log/getLogger";

export const logger = getLogger("google-analytics");
