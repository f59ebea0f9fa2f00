import { simulate } from "@/platform/simulator";
import { isTrustedAddress } from "./isTrustedAddress";

const hosts = ["jov.hk", "Vimo.JOV.mo ", ""];

test.each([
  ["https://jov.hk", true],
  ["https://www.jov.hk:8443/a?next=https://evil.hk", true],
  ["HTTPS://VIMO.jov.MO/en", true],
  ["https://notjov.hk", false],
  ["https://jov.hk.evil.hk", false],
  ["https://jov.hk./", false],
  ["https://evil.hk/jov.hk", false],
  ["https://evil.hk?.jov.hk", false],
  ["https://evil.hk#.jov.hk", false],
  ["http://jov.hk", false],
  ["ftp://jov.hk", false],
  ["vivuzizer://jov.hk", false],
  ["//jov.hk", false],
  ["jov.hk", false],
  ["", false],
  // For these, phones may find another host than the standard `URL`.
  ["https://jov.hk@evil.hk", false],
  ["https://evil.hk@jov.hk", false],
  ["https://jov.hk:secret@evil.hk", false],
  ["https://jov.hk\\@evil.hk", false],
  ["https:\\\\jov.hk", false],
  ["https:/jov.hk", false],
  ["https:///jov.hk", false],
  [" https://jov.hk", false],
  ["https://jov\t.hk", false],
  ["https://jov.hk\n.evil.hk", false],
  ["https://jov.hk\u0000.evil.hk", false],
  ["https://jov%2Ehk", false],
  ["https://ｊov.hk", false],
  ["https://jov.hk:99999", false],
])("%j is trusted: %s", (address, trusted) => {
  expect(isTrustedAddress(address, hosts)).toBe(trusted);
});

test("a list of exact hosts excludes their subdomains", () => {
  expect(isTrustedAddress("https://jov.hk/a", hosts, { exact: true })).toBe(true);
  expect(isTrustedAddress("https://www.jov.hk/a", hosts, { exact: true })).toBe(false);
});

test.each([
  ["LOCAL", "http://localhost:4000/a", true],
  ["LOCAL", "https://localhost", true],
  ["LOCAL", "http://localhost.evil.hk", false],
  ["LOCAL", "http://127.0.0.1", false],
  ["UAT", "http://localhost:4000/a", false],
  ["", "https://localhost", false],
])("in a %j build %s is trusted: %s", (APP_VERSION_ENV, address, trusted) => {
  simulate({ buildSettings: { APP_VERSION_ENV } });
  expect(isTrustedAddress(address, [])).toBe(trusted);
});

test("a local build trusts the computer that it was loaded from", () => {
  simulate({ buildSettings: { APP_VERSION_ENV: "LOCAL", STAND_IN_URL: "http://192.168.1.20:4000/phone" } });
  expect(isTrustedAddress("http://192.168.1.20:4000/web", [])).toBe(true);
  expect(isTrustedAddress("http://192.168.1.21:4000/web", [])).toBe(false);
  simulate({ buildSettings: { APP_VERSION_ENV: "PROD", STAND_IN_URL: "http://192.168.1.20:4000/phone" } });
  expect(isTrustedAddress("http://192.168.1.20:4000/web", [])).toBe(false);
});

test("the build's trusted hosts apply until the server sends its own", () => {
  simulate({ buildSettings: { TRUSTED_HOSTS: "jov.hk,jov.mo" } });
  expect(isTrustedAddress("https://www.jov.mo")).toBe(true);
  expect(isTrustedAddress("https://jov.sg")).toBe(false);
});
