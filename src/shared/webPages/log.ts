import { getLogger } from "@/framework/log/getLogger";

export const logger = getLogger("vimo-webview");
