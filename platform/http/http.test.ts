import { emit, simulate } from "../simulator";
import { request } from "./http";

const reply = (response: Response) => simulate({ http: { fetch: async () => response } });

test("every status resolves, with a body that can be read again", async () => {
  reply(new Response('{"exp":"token expired"}', { status: 401, headers: { "X-Reason": "old" } }));
  const answer = await request("/api/policies");
  expect(answer).toMatchObject({ status: 401, url: "/api/policies", headers: { "x-reason": "old" } });
  expect(await answer.json()).toEqual({ exp: "token expired" });
  expect(await answer.text()).toBe('{"exp":"token expired"}');
});

test("a body that isn't JSON fails only where JSON is asked for", async () => {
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
  ["half a reply", () => reply(new Response(cut))],
  ["no network", () => emit({ type: "network", isConnected: false })],
])("%s rejects with an error without fields", async (_, play) => {
  play();
  const error: unknown = await request("/api/policies").catch((reason: unknown) => reason);
  expect(error).toBeInstanceOf(Error);
  expect(Object.keys(error as Error)).toEqual([]);
});
