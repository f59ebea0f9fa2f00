// From the home screen to a health policy's details, and on to one of its services.
import { yipPuiShan } from "../sandbox/data/customers";
import { heading, reachHomeScreen } from "./customer";
import { expect, test } from "./phone";

test("a health policy opens with a reminder to check the details, and its services open with its number", async ({
  phone,
  page,
}) => {
  await phone.open({ os: "ios" });
  await reachHomeScreen(page, yipPuiShan);
  await page.getByRole("button", { name: "My Policy" }).click();
  await page.getByRole("button", { name: /G7654388/ }).click();
  // The reminder comes before the policy's details. It has to be answered with "Later" before the
  // test goes on to them.
  await expect(heading(page, "Are your details still right?")).toBeVisible();
  await page.getByRole("button", { name: "Later", exact: true }).click();
  await expect(heading(page, "Policy Details")).toBeVisible();
  await expect(page.getByText("Mok Wing Hei")).toBeVisible();

  await page.getByRole("button", { name: "Find a Doctor" }).click();
  await expect(heading(page, "Find a Doctor")).toBeVisible();
  // The service is a web page in an iframe, where `page.getByText` wouldn't look. `last()` takes
  // the frame that comes latest in the document, in case an earlier page still has one.
  await expect(page.frameLocator("iframe").last().getByText("G7654388")).toBeVisible();
});
