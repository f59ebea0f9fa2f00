// Sends events to the analytics service. A stand-in: the vendor's package needs a project file that isn't part of this
// repository.
import { installationId } from "../device/installationId";
import { markHandled } from "../markHandled";
import { onReset, recordCall } from "../simulator";
import { hasStandIns, requestStandIn } from "./standIn";

let userId = "";
let userProperties: Record<string, string> = {};

onReset(() => {
  userId = "";
  userProperties = {};
});

export function setUserId(id: string): void {
  userId = id;
}

export function setUserProperty(name: string, value: string): void {
  userProperties = { ...userProperties, [name]: value };
}

async function send(name: string, params: Record<string, unknown>): Promise<void> {
  recordCall("analytics", "logEvent", name, params);
  if (hasStandIns()) await requestStandIn("analytics", { name, params, userId, userProperties });
}

export const logEvent = (name: string, params: Record<string, unknown>): Promise<void> =>
  markHandled(send(name, params));

export const appInstanceId = (): Promise<string> => installationId("appInstanceId");
export const installationToken = (): Promise<string> => installationId("installationToken");
