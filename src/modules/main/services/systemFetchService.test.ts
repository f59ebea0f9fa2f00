import { actionRegistry } from "@/framework/registries";
import { resetForTests } from "@/framework/resetForTests";
import type { Reply } from "@/platform/http";
import { simulate } from "@/platform/simulator";
import { fetchAppConfig, fetchSpeechBubbleFromPagora } from "./systemFetchService";

beforeEach(resetForTests);

test("the configuration service learns which app asks, and which configuration it has", async () => {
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

test("speech bubbles come through the login feature, and a failure gives none", async () => {
  expect(await fetchSpeechBubbleFromPagora("https://a.b/?c=d")).toBeUndefined();
  const reply = { status: 200 } as Reply;
  const request = jest.fn().mockResolvedValueOnce(reply).mockRejectedValueOnce(new Error("down"));
  actionRegistry.register(null, "duVirFetchWithToken", request);
  expect(await fetchSpeechBubbleFromPagora("https://a.b/?c=d")).toBe(reply);
  expect(await fetchSpeechBubbleFromPagora("https://a.b/?c=d")).toBeUndefined();
  const headers = { "x-jovhk-msgid": expect.stringMatching(/^[\da-f-]{36}$/) };
  expect(request).toHaveBeenCalledWith("https://a.b/?c=d&device=APP", { method: "GET", headers });
});
