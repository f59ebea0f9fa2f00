import { buildSettings } from "./buildSettings";

test.each([
  ["a release", {}, "PROD", ""],
  ["a release for another stage", { APP_VERSION_ENV: "UAT", SAMPLES: "" }, "UAT", ""],
  ["a build with the sample screens", { SAMPLES: "1", NODE_ENV: "production" }, "LOCAL", "/phone"],
  ["a release with the sample screens", { SAMPLES: "1", APP_VERSION_ENV: "PROD" }, "PROD", "/phone"],
  ["a test build for phones", { SANDBOX: "http://localhost:4000/" }, "LOCAL", "http://localhost:4000/phone"],
  ["a unit test", { NODE_ENV: "test" }, "LOCAL", "/phone"],
])("the settings of %s", (_build, environment, stage, standIns) => {
  expect(buildSettings(environment)).toMatchObject({ APP_VERSION_ENV: stage, STAND_IN_URL: standIns });
});

test("a sandbox address without a scheme causes an error", () => {
  expect(() => buildSettings({ SANDBOX: "192.168.1.5:4000" })).toThrow("SANDBOX=192.168.1.5:4000 has to");
});
