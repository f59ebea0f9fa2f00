// Data that the app sends to the vendors' services, as the sandbox lists it.
import { chanTaiMan } from "../sandbox/data/customers";
import { API_KEY } from "../sandbox/data/serviceSettings";
import type { Report } from "../sandbox/pages/vendorServicesPage";
import { expect, test } from "./phone";

test("views, events, logs and surveys are reported without secrets", async ({ phone, page }) => {
  // The clock is installed before the samples open, so the timers that the app sets are fake ones,
  // and fastForward can fire them later.
  await page.clock.install();
  await phone.openSamples();
  await page.getByRole("button", { name: "Sign in", exact: true }).click();
  await page.getByRole("tab", { name: "My cover" }).click();
  await page.evaluate(() => {
    // Both values carry something that must not leave the app. The loop at the end looks for them
    // in what was sent.
    const event = { event: "policy", params: { text: "12345678AB", link: "https://jov.example/?code=s3cr3t" } };
    globalThis.commands?.["Dispatch action"]?.("FIREBASE_ANALYTICS_EVENT" as never, JSON.stringify(event) as never);
  });
  await phone.emit({ type: "link", url: "vivuzizersit://qualtrics-analytics?interceptName=home-five-stars" });
  await page.getByRole("button", { name: "4 / 5" }).click();

  const reports = async () => (await (await page.request.get("/sandbox/services")).json()) as Report[];
  // Each try of a poll moves the time on by 5 s, so logs that still wait in the app go out while
  // the test polls.
  const newReports = async () => {
    // The app sends its logs at intervals.
    await page.clock.fastForward(5000);
    return reports();
  };
  const kinds = async () => (await newReports()).map(({ service, name }) => `${service} ${name}`);
  const expected = ["analytics screen_view", "analytics policy", "surveys answers", "telemetry AppInsight Log"];
  await expect.poll(kinds).toEqual(expect.arrayContaining([...expected, "telemetry screen_view"]));

  const exchange = (await phone.requests("/api/tokens/vimo/exchange"))[0];
  const code = exchange?.headers["x-jovhk-code"] ?? "";
  // Without the request or its header, the code is an empty string and the test stops here. It
  // also proves that the code names a customer, so its absence from the reports means something.
  expect(code).toContain(chanTaiMan.loginId);
  // Waits for the log of the exchange itself, since a list without that log would pass the search
  // for secrets too easily.
  await expect.poll(async () => JSON.stringify(await newReports())).toContain("/api/tokens/vimo/exchange");
  const listed = JSON.stringify(await reports());
  for (const secret of [code, API_KEY, "eyJ", "Bearer", "12345678AB", "s3cr3t"]) expect(listed).not.toContain(secret);
});
