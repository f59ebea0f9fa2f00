import { resetForTests } from "@/framework/resetForTests";
import { simulate } from "@/platform/simulator";
import { simulateServices } from "@/scripts/simulateServices";
import { fetchAppConfig, fetchSpeechBubbleFromPagora } from "./systemFetchService";

beforeEach(resetForTests);

test("requests for the configuration name the app's version and the configuration that it has", async () => {
  simulate({ device: { os: "android" }, app: { version: "1.2.3" } });
  const sent: object[] = [];
  const fetch = async (url: unknown, init?: RequestInit) => {
    sent.push({ url, ...init?.headers });
    return new Response("{}");
  };
  simulate({ http: { fetch } });
  await fetchAppConfig("");
  await fetchAppConfig("7");
  expect(sent).toEqual([
    expect.objectContaining({
      url: expect.stringMatching(/\/api\/app-info\?d=\d+$/),
      "X-JOV-APP-INFO": "DUVIR/ANDROID/1.2.3-LOCAL",
      "X-JOV-APP-CONFIG-VERSION": "0.0.0",
      "X-JOV-POLICY-FETCH-TIME": "0000-01-01T00:00:00Z",
    }),
    expect.objectContaining({ "X-JOV-APP-CONFIG-VERSION": "7" }),
  ]);
});

test("speech bubbles need a signed-in customer, and a failure returns none", async () => {
  const fetchBubbles = () => fetchSpeechBubbleFromPagora("https://a.b/?c=d");
  expect(await fetchBubbles()).toBeUndefined();
  simulateServices((url) => Response.json({ url }));
  expect(await (await fetchBubbles())?.json()).toEqual({ url: "https://a.b/?c=d&device=APP" });
  simulateServices(() => Promise.reject(new Error("down")));
  expect(await fetchBubbles()).toBeUndefined();
});
