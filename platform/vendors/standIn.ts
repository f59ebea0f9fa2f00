// Requests to the server that replaces the vendors' servers (`STAND_IN_URL`). Without that build setting, each service
// behaves as if it had nothing to do.
import { buildSetting } from "../device/buildSettings";
import { request } from "../http/http";

export const hasStandIns = (): boolean => buildSetting("STAND_IN_URL") !== "";

/** Sends a GET request, or a POST request if there is a `body`. Rejects for every error status. */
export async function requestStandIn(path: string, body?: object): Promise<Record<string, unknown>> {
  const url = `${buildSetting("STAND_IN_URL")}/${path}`;
  const headers = { "content-type": "application/json" };
  const reply = await request(url, body && { method: "POST", headers, body: JSON.stringify(body) });
  if (reply.status >= 400) throw new Error(`${path} returned status ${reply.status}`);
  return reply.status === 204 ? {} : Object(await reply.json());
}
