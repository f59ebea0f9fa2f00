import { BROWSER_COOKIE } from "./browsers";
import type { Fault } from "./faults";
import { createSandbox } from "./server";

const sandbox = createSandbox();
const SERVICE = "/api/app-info";

let browser = 0;
beforeEach(() => {
  browser += 1;
});
afterEach(() => jest.restoreAllMocks());

/** Sends a request from the test's own browser, or from the browser with the id `as`. */
const ask = (path: string, init: RequestInit = {}, as = `test-${browser}`) =>
  sandbox.request(path, { ...init, headers: { cookie: `${BROWSER_COOKIE}=${as}` } });
const play = (fault: Fault) => ask("/sandbox/faults", { method: "POST", body: JSON.stringify(fault) });
const statuses = async (count: number, path = SERVICE) => {
  const replies: number[] = [];
  for (let i = 0; i < count; i += 1) replies.push((await ask(path)).status);
  return replies;
};

test("a fault affects only its own browser, and only as many requests as it says", async () => {
  await play({ route: SERVICE, status: 503, times: 2 });
  expect((await ask(SERVICE, {}, "somebody else")).status).toBe(200);
  expect(await statuses(3)).toEqual([503, 503, 200]);
});

test("a fault lasts until it's removed or replaced", async () => {
  await play({ route: "GET /api/*", status: 500 });
  await play({ route: "GET /api/*", status: 404 });
  expect(await statuses(2)).toEqual([404, 404]);
  await play({ route: "GET /api/*" });
  expect(await statuses(1)).toEqual([200]);
});

test("a fault's body is sent as a page or as JSON", async () => {
  await play({ route: SERVICE, body: "<h1>Sorry</h1>" });
  const page = await ask(SERVICE);
  expect([page.status, page.headers.get("content-type"), await page.text()]).toEqual([
    200,
    "text/html; charset=UTF-8",
    "<h1>Sorry</h1>",
  ]);
  await play({ route: SERVICE, status: 403, body: { reasonCode: "X" } });
  expect(await (await ask(SERVICE)).json()).toEqual({ reasonCode: "X" });
});

test("another server receives the request, and the app gets its response", async () => {
  const asked = jest.spyOn(globalThis, "fetch").mockResolvedValue(new Response("taken", { status: 201 }));
  await play({ route: "POST /api/leads/*", server: "https://real.example/test" });
  const reply = await ask("/api/leads/lumora?lang=en", { method: "POST", body: "Tai Man" });
  expect([reply.status, await reply.text()]).toEqual([201, "taken"]);
  const request = asked.mock.calls[0]?.[0] as Request;
  expect([request.method, request.url, request.redirect, await request.text()]).toEqual([
    "POST",
    "https://real.example/test/api/leads/lumora?lang=en",
    "manual",
    "Tai Man",
  ]);
});

test.each([
  ["https://real.example/sign-in/consent?to=https://real.example/", "/sign-in/consent?to=https://real.example/"],
  ["https://real.example.hk/", "https://real.example.hk/"],
])("a redirect from another server to %s is sent as %s", async (location, expected) => {
  jest.spyOn(globalThis, "fetch").mockResolvedValue(new Response(null, { status: 302, headers: { location } }));
  await play({ route: "/sign-in*", server: "https://real.example" });
  const reply = await ask("/sign-in");
  expect([reply.status, reply.headers.get("location")]).toEqual([302, expected]);
});

test("if another server can't be reached, the error names it and the reason", async () => {
  const logged = jest.spyOn(console, "error").mockImplementation();
  const cause = new Error("self-signed certificate");
  jest.spyOn(globalThis, "fetch").mockRejectedValue(new TypeError("fetch failed", { cause }));
  await play({ route: SERVICE, server: "https://real.example" });
  const reply = await ask(SERVICE);
  const reason = `https://real.example${SERVICE} can't be reached: self-signed certificate`;
  expect([reply.status, await reply.json()]).toEqual([502, { error: reason }]);
  expect(logged).toHaveBeenCalledWith(reason);
});

test("a reset deletes the recorded requests and the faults", async () => {
  await play({ route: SERVICE, status: 500 });
  await ask(`${SERVICE}?d=1`);
  const recorded = await (await ask("/sandbox/requests")).json();
  expect(recorded).toEqual([
    expect.objectContaining({ method: "GET", path: SERVICE, query: { d: "1" }, body: "", status: 500 }),
  ]);
  await ask("/sandbox/reset", { method: "POST" });
  expect(await (await ask("/sandbox/requests")).json()).toEqual([]);
  expect(await statuses(1)).toEqual([200]);
});

test("only the first page sets the browser's cookie, not requests or pages in a phone's web views", async () => {
  const headers = { accept: "text/html" };
  expect((await sandbox.request("/", { headers })).headers.get("set-cookie")).toContain(BROWSER_COOKIE);
  expect((await sandbox.request("/sign-in", { headers })).headers.get("set-cookie")).toBeNull();
  expect((await sandbox.request(SERVICE)).headers.get("set-cookie")).toBeNull();
});
