// The app relies on the cases in which the vendor's package rejects, and on the data that it sends. So the stand-in
// must do the same.
import { connectSandbox, readSandbox } from "@/scripts/connectSandbox";
import { request } from "../http/http";
import { onPhoneEvent, simulate } from "../simulator";
import * as plainStore from "../storage/plainStore";
import * as tracker from "./tracker";

const HOUR = 60 * 60 * 1000;
const DAY = 24 * HOUR;

interface Credentials {
  aktivo_id: string;
  access_token: string;
  refresh_token: string;
}

async function credentialsOf(loginId: string): Promise<Credentials> {
  const headers = { apikey: "sandbox-key", "x-jovhk-code": `${loginId}:${crypto.randomUUID()}` };
  const { access_token } = (await (await request("/api/tokens/vimo/exchange", { headers })).json()) as Credentials;
  const reply = await request("/api/tracker/credentials", {
    method: "POST",
    headers: { Authorization: `Bearer ${access_token}` },
  });
  return ((await reply.json()) as { retrieveAktivoToken: Credentials }).retrieveAktivoToken;
}

async function signIn(loginId = "85366234567"): Promise<void> {
  const { aktivo_id, access_token, refresh_token } = await credentialsOf(loginId);
  await tracker.initialize("aktivoDebug");
  await tracker.authenticateUser(aktivo_id, access_token, refresh_token);
}

async function allow(): Promise<void> {
  simulate({ health: { answer: true } });
  await tracker.requestHealthData();
  await tracker.requestFitness();
}

/** Resolves with the hours in each upload. */
async function sentHours(): Promise<{ start: number; steps: number }[][]> {
  const requests = (await readSandbox("/sandbox/requests")) as { path: string; body: string }[];
  return requests.filter(({ path }) => path === "/phone/tracker/hours").map(({ body }) => JSON.parse(body).hours);
}

beforeEach(connectSandbox);
afterEach(() => jest.useRealTimers());

test("nothing works before the start, and an account rejects another one's tokens", async () => {
  await expect(tracker.isPermissionGranted()).rejects.toThrow("hasn't started");
  await tracker.initialize("aktivoDebug");
  const { access_token, refresh_token } = await credentialsOf("taiman.chan@example.com");
  await expect(tracker.authenticateUser("AK-0005", access_token, refresh_token)).rejects.toThrow("403");
  await expect(tracker.getUserAuthInfo()).rejects.toThrow("Nobody");
});

test("the first upload has a month of steps, and the next one begins with the last hour", async () => {
  await signIn();
  await expect(tracker.syncFitnessData()).rejects.toThrow("may not read");
  await allow();
  await tracker.syncFitnessData();
  const hour = Date.now() - (Date.now() % HOUR);
  await plainStore.set("phone/walks", JSON.stringify({ [hour]: 1000 }));
  await tracker.syncFitnessData();
  const [month = [], latest = []] = await sentHours();
  expect([month.length, latest.length]).toEqual([(30 * DAY) / HOUR + 1, 1]);
  expect(latest[0]?.steps).toBeGreaterThanOrEqual((month.at(-1)?.steps ?? 0) + 1000);
  expect(latest[0]?.start).toBe(month.at(-1)?.start);
});

test("a new login doesn't upload the same month again, but another customer does", async () => {
  await signIn();
  await allow();
  await tracker.syncFitnessData();
  await signIn();
  await tracker.syncFitnessData();
  await signIn("waikeung.ng@example.com");
  await tracker.syncFitnessData();
  expect((await sentHours()).map((hours) => hours.length > 24)).toEqual([true, false, true]);
});

test("iOS asks for each permission once, and the app is inactive meanwhile", async () => {
  await tracker.initialize("aktivoDebug");
  const states: string[] = [];
  onPhoneEvent("appState", ({ state }) => states.push(state));
  simulate({ health: { answer: false } });
  await tracker.requestHealthData();
  await expect(tracker.requestFitness()).rejects.toThrow("refused");
  simulate({ health: { answer: true } });
  await tracker.requestFitness();
  expect([await tracker.isPermissionGranted(), states]).toEqual([false, ["inactive", "active", "inactive", "active"]]);
});

test("Android doesn't ask again after the second refusal", async () => {
  simulate({ device: { os: "android" }, health: { answer: false } });
  await tracker.initialize("aktivoDebug");
  const isGranted = async () => {
    await tracker.requestActivityRecognitionPermissionForAndroidQ();
    return tracker.isActivityRecognitionPermissionForAndroidQGranted();
  };
  expect([await isGranted(), await isGranted()]).toEqual([false, false]);
  simulate({ health: { answer: true } });
  expect(await isGranted()).toBe(false);
});

test("a build without the vendor's package requests no permission, and has none", async () => {
  await signIn();
  await allow();
  simulate({ buildSettings: { STAND_IN_URL: "" } });
  const operations = [tracker.initialize, tracker.requestHealthData, tracker.isPermissionGranted] as const;
  for (const operation of operations) await expect(operation("aktivoDebug")).rejects.toThrow("no tracker");
  expect(tracker.hasTracker()).toBe(false);
});
