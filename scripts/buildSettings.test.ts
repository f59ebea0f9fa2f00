import { buildSettings } from "./buildSettings";

test.each([
  ["a release", {}, "PROD", ""],
  ["a release of another stage", { APP_VERSION_ENV: "UAT", SAMPLES: "" }, "UAT", ""],
  ["the app with the samples", { SAMPLES: "1", NODE_ENV: "production" }, "LOCAL", "/phone"],
  ["the samples in a customer's build", { SAMPLES: "1", APP_VERSION_ENV: "PROD" }, "PROD", "/phone"],
  ["a phone that tries the app", { SANDBOX: "http://localhost:4000/" }, "LOCAL", "http://localhost:4000/phone"],
  ["a unit test", { NODE_ENV: "test" }, "LOCAL", "/phone"],
])("%s", (_build, environment, stage, standIns) => {
  expect(buildSettings(environment)).toMatchObject({ APP_VERSION_ENV: stage, STAND_IN_URL: standIns });
});

test("a sandbox without a scheme is named", () => {
  expect(() => buildSettings({ SANDBOX: "192.168.1.5:4000" })).toThrow("SANDBOX=192.168.1.5:4000 has to");
});
