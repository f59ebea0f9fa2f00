// Parameters that the insurer can change without a new version of the app. A stand-in for the vendor's package.
import { isRecent } from "../isRecent";
import { markHandled } from "../markHandled";
import { recordCall } from "../simulator";
import * as plainStore from "../storage/plainStore";
import { hasStandIns, requestStandIn } from "./standIn";

type Parameters = Record<string, string>;

const STORAGE_KEY = "phone/remoteConfig";

async function readCache(): Promise<{ time: number; parameters: Parameters }> {
  const text = await plainStore.get(STORAGE_KEY);
  return text ? JSON.parse(text) : { time: 0, parameters: {} };
}

async function read(cacheSeconds: number): Promise<Parameters> {
  recordCall("remoteConfig", "fetchRemoteConfig", cacheSeconds);
  if (!hasStandIns()) return {};
  const cached = await readCache();
  if (isRecent(cached.time, cacheSeconds * 1000)) return cached.parameters;
  const reply = await requestStandIn("remoteConfig");
  const parameters = Object.fromEntries(Object.entries(reply).map(([name, value]) => [name, String(value)]));
  await plainStore.set(STORAGE_KEY, JSON.stringify({ time: Date.now(), parameters }));
  return parameters;
}

/** Resolves with all parameters. Requests them again if the stored ones are older than `cacheSeconds`. */
export const fetchRemoteConfig = (cacheSeconds: number): Promise<Parameters> => markHandled(read(cacheSeconds));
