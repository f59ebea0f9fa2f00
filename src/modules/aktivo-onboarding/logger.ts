import { getLogger } from "@/framework/log/getLogger";

/** The prefix of the log marks for loading the settings screen. */
export const AKTIVO = "AKTIVO";

export const logger = getLogger("aktivo-onboarding");
