// Makes the sandbox the back end of unit tests, without a port:
//
//   beforeEach(connectSandbox);
//   await simulateFault({ route: "/api/app-info", status: 500 });
import { getSimulatedAnswers, simulate } from "@/platform/simulator";
import type { Fault } from "@/sandbox/faults";
import { createSandbox } from "@/sandbox/server";
import { buildSettings } from "./buildSettings";

const sandbox = createSandbox();

const post = (path: string, body?: object) =>
  sandbox.request(path, {
    method: "POST",
    headers: { "content-type": "application/json" },
    body: body && JSON.stringify(body),
  });

let connection = 0;

/**
 * Resets the sandbox, so that each test starts with a new back end. Responses to an earlier test's requests never
 * arrive.
 */
export async function connectSandbox(): Promise<void> {
  connection += 1;
  const own = connection;
  const fetch = async (input: RequestInfo | URL, init?: RequestInit): Promise<Response> => {
    const reply = await sandbox.request(input as string, init);
    return own === connection ? reply : new Promise(() => undefined);
  };
  await post("/sandbox/reset");
  simulate({
    http: { fetch },
    buildSettings: buildSettings(),
  });
}

export async function simulateFault(fault: Fault): Promise<void> {
  await post("/sandbox/faults", fault);
}

/**
 * Holds back the responses from addresses that contain `part`, until you call the returned function. The requests still
 * arrive.
 */
export function holdResponses(part: string): () => void {
  const { fetch } = getSimulatedAnswers("http", { fetch: window.fetch });
  let release = () => {};
  const released = new Promise<void>((resolve) => {
    release = resolve;
  });
  const late: typeof fetch = async (input, init) => {
    const reply = await fetch(input, init);
    if (String(input).includes(part)) await released;
    return reply;
  };
  simulate({ http: { fetch: late } });
  return release;
}

/** Reads from the sandbox. `/sandbox/requests` and `/sandbox/services` list the requests that have arrived. */
export const readSandbox = async (path: string): Promise<unknown> => (await sandbox.request(path)).json();
