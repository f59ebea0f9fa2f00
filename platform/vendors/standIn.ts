// The server that stands for the vendors' ones. Without the setting, each service answers as an idle one.
import { buildSetting } from "../device/buildSettings";
import { request } from "../http/http";

export const hasStandIns = (): boolean => buildSetting("STAND_IN_URL") !== "";

/** A GET, or a POST when there is something to send. Rejects for every error status. */
export async function askStandIn(path: string, body?: object): Promise<Record<string, unknown>> {
  const url = `${buildSetting("STAND_IN_URL")}/${path}`;
  const headers = { "content-type": "application/json" };
  const reply = await request(url, body && { method: "POST", headers, body: JSON.stringify(body) });
  if (reply.status >= 400) throw new Error(`${path} answered ${reply.status}`);
  return reply.status === 204 ? {} : Object(await reply.json());
}
