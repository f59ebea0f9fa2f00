// Headers of requests to the configuration services. They describe the app.
import { globalAppConfigs } from "@/framework/globalAppConfigs";
import { app } from "@/platform/device/device";
import { os } from "@/platform/device/os";

/** For example "VIMO/IOS/5.2.0". */
export function appInfoHeader(): string {
  const { appVersionUserAgentPrefix, appVersionEnv } = globalAppConfigs();
  return `${appVersionUserAgentPrefix}/${os().toUpperCase()}/${app.version}${appVersionEnv}`;
}

/** `fetchTime` is the time when the customer's policies were last fetched. */
export const configHeaders = (configVersion: string, fetchTime?: string | null): Record<string, string> => ({
  "Content-Type": "application/json",
  Accept: "application/json",
  "X-JOV-APP-CONFIG-VERSION": configVersion || "0.0.0",
  "X-JOV-APP-INFO": appInfoHeader(),
  "X-JOV-POLICY-FETCH-TIME": fetchTime || "0000-01-01T00:00:00Z",
});
