import { getLogger } from "@/framework/log/getLogger";

export const logger = getLogger("firebase-ab-test");
