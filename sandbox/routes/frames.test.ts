import { createSandbox } from "../server";

const sandbox = createSandbox();
const inFrame = { "sec-fetch-dest": "iframe" };
const origin = "http://localhost";

test.each([
  ["/pages/echo", `${origin}/pages/echo`],
  ["vivuzizersit://login?code=1", "vivuzizersit://login?code=1"],
  ["/</script><script>", `${origin}/%3C/script%3E%3Cscript%3E`],
])("a frame follows a redirect to %s by script, so that the app can refuse it", async (to, target) => {
  const path = `/pages/redirect?to=${encodeURIComponent(to)}`;
  const reply = await sandbox.request(path, { headers: inFrame });
  expect([reply.status, reply.headers.get("location")]).toEqual([200, null]);
  expect(await reply.text()).toContain(`<script>location.replace("${target}")</script>`);

  expect((await sandbox.request(path)).status).toBe(302);
});

test("the app's script comes before all content of the page", async () => {
  const reply = await sandbox.request("/pages/links", { headers: inFrame });
  expect(await reply.text()).toMatch(/^<!doctype html><script src="\/phone\/frame.js"/);
});

test("a relayed request keeps its method, headers and body, and the page gets its real address", async () => {
  const url = `${origin}/pages/echo?a=1`;
  const request = JSON.stringify({ url, method: "POST", headers: { "X-Test": "yes" }, body: "token=a%20b" });
  const headers = { cookie: "session=1", "content-type": "application/x-www-form-urlencoded" };
  const body = `request=${encodeURIComponent(request)}`;
  const reply = await sandbox.request("/phone/frame", { method: "POST", body, headers });
  const page = (await reply.text()).replaceAll("&quot;", '"');
  expect(page).toContain(`data-address="${url}"`);
  for (const part of ['"method": "POST"', '"x-test": "yes"', '"cookie": "session=1"', '"body": "token=a%20b"']) {
    expect(page).toContain(part);
  }
});

test("clearing the cookies keeps the one that identifies the browser", async () => {
  const headers = { cookie: "sandbox-browser=me; session=1; user=2" };
  const reply = await sandbox.request("/phone/cookies", { method: "DELETE", headers });
  expect(reply.headers.getSetCookie()).toEqual(["session=; Max-Age=0; Path=/", "user=; Max-Age=0; Path=/"]);
});
