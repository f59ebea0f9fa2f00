import { emit, simulate } from "../simulator";
import { request } from "./http";

const reply = (response: Response) => simulate({ http: { fetch: async () => response } });

test("requests resolve for every status, and their body can be read twice", async () => {
  reply(new Response('{"exp":"token expired"}', { status: 401, headers: { "X-Reason": "old" } }));
  const answer = await request("/api/policies");
  expect(answer).toMatchObject({ status: 401, url: "/api/policies", headers: { "x-reason": "old" } });
  expect(await answer.json()).toEqual({ exp: "token expired" });
  expect(await answer.text()).toBe('{"exp":"token expired"}');
});

test("a body that isn't JSON only fails when it's read as JSON", async () => {
  reply(new Response("<html>", { status: 502 }));
  const answer = await request("/api/policies");
  expect(await answer.text()).toBe("<html>");
  await expect(answer.json()).rejects.toThrow(SyntaxError);
});

const cut = new ReadableStream({
  start: (controller) => controller.enqueue(new TextEncoder().encode("{")),
  pull: () => {
    throw new Error("connection lost");
  },
});

test.each([
  ["no server", () => simulate({ http: { fetch: () => Promise.reject(Object.assign(new Error("no"), { code: 7 })) } })],
  ["an incomplete response", () => reply(new Response(cut))],
  ["no network", () => emit({ type: "network", isConnected: false })],
])("a request rejects with an error without extra fields: %s", async (_, play) => {
  play();
  const error: unknown = await request("/api/policies").catch((reason: unknown) => reason);
  expect(error).toBeInstanceOf(Error);
  expect(Object.keys(error as Error)).toEqual([]);
});
