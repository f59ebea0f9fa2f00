import { getLogger } from "@/framework/log/getLogger";

/** Marks of the settings screen's loads begin with it. */
export const AKTIVO = "AKTIVO";

export const logger = getLogger("aktivo-onboarding");
