import { isShowUpgrade } from "./isShowUpgrade";

const ago = (seconds: number) => new Date(Date.now() - seconds * 1000).toISOString();

test.each([
  [undefined, undefined, false],
  [{}, undefined, false],
  [{ statusCode: "mandatory_upgrade" }, ago(1), true],
  [{ statusCode: "ADVISED_UPGRADE" }, null, true],
  [{ statusCode: "ADVISED_UPGRADE", reconfirmDelay: 60 }, ago(59), false],
  [{ statusCode: "Advised_Upgrade", reconfirmDelay: 60 }, ago(61), true],
  [{ statusCode: "ADVISED_UPGRADE" }, ago(0), true],
])("for %j, postponed at %s, the upgrade page is shown: %s", (appVersion, cancelTime, expected) => {
  expect(isShowUpgrade(appVersion, cancelTime)).toBe(expected);
});
