import { simulate } from "@/platform/simulator";
import * as plainStore from "@/platform/storage/plainStore";
import { cachePostLogin, cleanCachePostLogin, getCachedPostLogin, getCachedSystemStatus } from "./configCaches";

const failNext = () => simulate({ fail: { plainStore: "disk full" } });

test("a cached configuration can be read until it's deleted, and an unreadable one counts as missing", async () => {
  expect(await getCachedPostLogin()).toBeNull();
  await cachePostLogin({ deviceVersion: "1.0" });
  expect(await getCachedPostLogin()).toEqual({ deviceVersion: "1.0" });
  failNext();
  expect(await getCachedPostLogin()).toBeNull();
  await cleanCachePostLogin();
  expect(await getCachedPostLogin()).toBeNull();
  await plainStore.set("system-status", "{broken");
  expect(await getCachedSystemStatus()).toBeNull();
});

test("a failed write is ignored, a failed deletion isn't", async () => {
  failNext();
  await cachePostLogin({});
  failNext();
  await expect(cleanCachePostLogin()).rejects.toThrow("disk full");
});
