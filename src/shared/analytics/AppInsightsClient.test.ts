import type { TelemetryItem } from "@/platform/vendors/telemetry";
import { AppInsightsClient } from "./AppInsightsClient";

const mockInitializers: ((item: TelemetryItem) => void)[] = [];
const mockEvents: string[] = [];

jest.mock("@/platform/vendors/telemetry", () => ({
  start: () => undefined,
  trackPageView: () => undefined,
  trackEvent: (name: string) => mockEvents.push(name),
  addInitializer: (initializer: (item: TelemetryItem) => void) => mockInitializers.push(initializer),
  webClientId: () => "of the web",
}));

/** Returns the item as telemetry would send it. */
function sent(baseType: string, baseData: Record<string, unknown> = {}, data = {}): TelemetryItem {
  const item = { baseType, baseData, data, tags: {} };
  for (const initialize of mockInitializers) initialize(item);
  return item;
}

const settings = { instrumentationKey: "key", app: "vimo-mobile", platform: "app", captureCaughtError: false };
const { error } = console;

beforeEach(() => {
  mockInitializers.length = 0;
  mockEvents.length = 0;
});
afterEach(() => {
  console.error = error;
});

test("nothing is sent before init", () => {
  const client = new AppInsightsClient();
  client.trackEvent("early", {});
  expect([client.checkInited(), client.updateAccountId(""), client.updateGa4ClientId("")]).toEqual([
    false,
    false,
    false,
  ]);
  client.init(settings);
  client.trackEvent("late", {});
  expect(mockEvents).toEqual(["late"]);
});

test("every item names the app, the current customer and the current installation", () => {
  const client = new AppInsightsClient();
  client.init(settings);
  const app = { app: "vimo-mobile", platform: "app" };
  expect(sent("EventData").data).toEqual({ ...app, ga4ClientId: "of the web" });
  for (const id of ["A12345678", "B12345678"]) {
    client.updateAccountId(id);
    client.updateGa4ClientId(`phone of ${id}`);
  }
  expect(sent("EventData")).toMatchObject({
    data: { ...app, ga4ClientId: "phone of B12345678" },
    tags: { "ai.user.accountId": "B12345678" },
  });
});

const request = {
  id: "|12345678",
  name: "GET https://a.hk/policies/12345678AB?code=s3cr3t",
  properties: { requestHeaders: '{"apikey":"s3cr3t"}' },
};

test.each([
  ["RemoteDependencyData", request, '"id":"|12345678","name":"GET https://a.hk/policies/XXXXXXXXXX?code=XXX"'],
  ["PageviewData", { uri: "https://a.hk/app?link=x%3Ftoken%3Ds3cr3t" }, "link=x%3Ftoken%3DXXX"],
  ["ExceptionData", { exceptions: [{ message: "Bad password: s3cr3t" }] }, "Bad password: XXX"],
])("secrets are removed from the items that the package collects: %s", (baseType, baseData, expected) => {
  new AppInsightsClient().init(settings);
  const text = JSON.stringify(sent(baseType, baseData, { url: "https://a.hk/?code=s3cr3t" }));
  expect(text).toContain(expected);
  expect(text).not.toContain("s3cr3t");
});

test("console.error is silenced unless the build's settings prevent it", () => {
  new AppInsightsClient().init(settings);
  expect(console.error).toBe(error);
  new AppInsightsClient().init({ ...settings, captureCaughtError: undefined });
  expect(console.error).not.toBe(error);
});
