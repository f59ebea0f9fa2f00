// The home screen: reminders, services, and the sheet over its lower part.
import type { Page } from "@playwright/test";
import { hoSukYi, lamChiWai } from "../sandbox/data/customers";
import { enterPasscode, heading, loginButton, reachHomeScreen } from "./customer";
import { expect, test } from "./phone";

/**
 * The handle has the same name whether the sheet is open or closed. Only `expanded` tells the two
 * apart, so finding `sheet(page, true)` proves that the sheet is open.
 */
const sheet = (page: Page, expanded: boolean) => page.getByRole("button", { name: "My Privileges", expanded });
/**
 * Matches "Make a Claim" and "Make a Claim NEW" but no other longer name, so a service is found
 * whether or not it has been opened.
 */
const service = (page: Page, name: string) => page.getByRole("button", { name: new RegExp(`^${name}( NEW)?$`) });

/** Drags the sheet by its handle, so fast that the pointer leaves the handle behind. */
async function pullSheet(page: Page, isUp: boolean): Promise<void> {
  // Looks for the handle in the state before the pull: closed for a pull up, open for a pull down.
  // If the sheet is already where it should go, this line waits in vain and the test fails.
  await sheet(page, !isUp).hover();
  await page.mouse.down();
  // Two steps mean only two pointer moves, one halfway and one at the end, at y = 100 for up or y
  // = 700 for down.
  await page.mouse.move(200, isUp ? 100 : 700, { steps: 2 });
  await page.mouse.up();
}

test("a dismissed reminder and the NEW mark of an opened service don't come back", async ({ phone, page }) => {
  await phone.open({ os: "android" });
  await reachHomeScreen(page);
  // The part in brackets leaves out test ids that go on with "dismiss", so that only the reminders
  // themselves are counted and not their dismiss buttons.
  const reminders = page.getByTestId(/^button-reminder-message-(?!dismiss)/);
  await expect(reminders).toHaveText(["Send the missing receipt for your claim", "Renew your home insurance"]);
  await page.getByRole("button", { name: "Dismiss, Renew your home insurance" }).click();
  // Two reminders are on show at a time here. Once the insurance one is dismissed, the check-up,
  // which wasn't in the first list, takes the free place.
  const left = ["Send the missing receipt for your claim", "Book your free check-up"];
  await expect(reminders).toHaveText(left);
  await expect(service(page, "Make a Claim")).toContainText("NEW");
  await service(page, "Make a Claim").click();
  await expect(heading(page, "Make a Claim")).toBeVisible();
  // Any request so far may contain the id, not just the latest. Without this wait, the reload
  // could come before the state is stored, and "NEW" could return.
  const isStored = async () =>
    (await phone.requests("/api/customer-state")).some(({ body }) => body?.includes("claimsubmit"));
  await expect.poll(isStored).toBe(true);

  await page.reload();
  await loginButton(page).click();
  await enterPasscode(page, "Login");
  // This check comes first because it waits until the marks are drawn. Only then does a missing
  // mark on "Make a Claim" mean anything.
  await expect(service(page, "Renew Policy")).toContainText("NEW");
  await expect(service(page, "Make a Claim")).not.toContainText("NEW");
  await expect(reminders).toHaveText(left);
});

test("nothing covers the middle of a button or tab, where VoiceOver presses it", async ({ phone, page }) => {
  await phone.open({ os: "ios" });
  await phone.simulate({ readingAids: { screenReader: true } });
  await reachHomeScreen(page, hoSukYi);
  // The speech bubble covers part of the sheet.
  await expect(page.getByRole("button", { name: "Not now" })).toBeVisible();
  for (const role of ["button", "tab"] as const) {
    // `all()` doesn't wait but takes the controls present at that moment, which is why the bubble
    // has to be visible first. A trial click checks that the control's middle receives the
    // pointer, without pressing it.
    for (const control of await page.getByRole(role).all()) await control.click({ trial: true });
  }
  // Opens the sheet by keyboard. `getByRole` ignores elements hidden from screen readers, so a
  // count of 0 shows that the services behind the open sheet can't be reached there.
  await sheet(page, false).press("Enter");
  await expect(service(page, "My Policy")).toHaveCount(0);
});

/** Runs in the page. Records in `window.moves` each button and tab that moves while it can be pressed. */
function watchMoves(): void {
  // `page.evaluate` sends only the function's source to the browser, so everything it uses has to
  // be declared inside it.
  const moves: string[] = [];
  const places = new Map<Element, string>();
  const look = () => {
    for (const control of document.querySelectorAll("[role=button], [role=tab]")) {
      const { x, y, width, height } = control.getBoundingClientRect();
      // `elementFromPoint` returns the topmost element at the control's middle, or null outside
      // the window. `contains` accepts the control itself and anything in it, and is false for
      // null, so covered and off-screen controls count as not pressable.
      const isOnTop = control.contains(document.elementFromPoint(x + width / 2, y + height / 2));
      // The place is empty while the control can't be pressed. Going from "" to "16, 300" is
      // therefore no move, but going from "16, 300" to "16, 340" is one. Rounding ignores shifts
      // that stay within the same whole pixel.
      const [before, now] = [places.get(control), isOnTop ? `${Math.round(x)}, ${Math.round(y)}` : ""];
      if (before && now && before !== now) moves.push(`${control.textContent} from ${before} to ${now}`);
      places.set(control, now);
    }
    // Looks again before each repaint, so that a short jump between two checks of the test is
    // recorded too.
    requestAnimationFrame(look);
  };
  look();
  // The page gets the same array that `look` keeps adding to, so the test can read it at any later
  // time.
  Object.assign(window, { moves });
}

test("buttons don't move once they can be pressed: late data appears at the next visit", async ({ phone, page }) => {
  await phone.open({ os: "android" });
  await reachHomeScreen(page, hoSukYi);
  const reminders = page.getByTestId(/^button-reminder-message-(?!dismiss)/);
  await expect(reminders).toHaveCount(1);
  await page.reload();
  await loginButton(page).click();
  await phone.sendMessage("A reminder");
  const services = ["/phone/pushInbox", "/api/customer-state/*", "/content/*"];
  // With 1.5 seconds of delay, the answers should come only after the home screen is on show,
  // which is the case under test.
  for (const route of services) await phone.fault({ route, delay: 1500 });
  // Has to start before the passcode is entered, or the answer could arrive while nobody is
  // waiting for it.
  const inbox = page.waitForResponse((reply) => reply.url().endsWith("/phone/pushInbox"));
  // Must come after the reload, which would throw the watcher away, and before the home screen
  // appears.
  await page.evaluate(watchMoves);
  await enterPasscode(page, "Login");
  await inbox;
  await expect(page.getByRole("tab", { name: "Notifications" })).toContainText("2");
  expect(await page.evaluate(() => Object(window).moves)).toEqual([]);
  // The message has already reached the tab's badge, but the list of reminders must still be the
  // old one. It may grow only after the change of tabs below.
  await expect(reminders).toHaveCount(1);
  await page.getByRole("tab", { name: "Notifications" }).click();
  await page.getByRole("tab", { name: "Home" }).click();
  await expect(reminders).toHaveCount(2);
});

test("the sheet opens by scrolling, by its handle and by keyboard, and closes when another tab opens", async ({
  phone,
  page,
}) => {
  await phone.open({ os: "android" });
  // With this customer, the chat's speech bubble is below the sheet's handle and doesn't cover it.
  await reachHomeScreen(page, lamChiWai);
  // Puts the pointer over the page's content, so that the wheel scrolls the page and not the
  // sheet's handle.
  await service(page, "Make a Claim").hover();
  await page.mouse.wheel(0, 100);
  await expect(sheet(page, true)).toBeVisible();
  const title = heading(page, "My Privileges");
  await title.hover();
  await page.mouse.wheel(0, 300);
  // Scrolls the sheet's own content until its title is out of view. If the title is back in view
  // after the change of tabs, the sheet has also returned to its top.
  await expect(title).not.toBeInViewport();
  await page.getByRole("tab", { name: "Notifications" }).click();
  await page.getByRole("tab", { name: "Home" }).click();
  await expect(title).toBeInViewport();
  // Also proves that the change of tabs closed the sheet, since `pullSheet` first waits for the
  // closed handle.
  await pullSheet(page, true);
  await expect(sheet(page, true)).toBeVisible();
  await pullSheet(page, false);
  await expect(sheet(page, false)).toBeVisible();
  await sheet(page, false).click();
  await expect(sheet(page, true)).toBeVisible();
  // The back button has to close the sheet, because the next line looks for the closed handle. Tab
  // then moves the focus on from the handle, which must open the sheet again.
  await phone.emit({ type: "back" });
  await sheet(page, false).focus();
  await page.keyboard.press("Tab");
  await expect(sheet(page, true)).toBeVisible();
});

test("pulling the page down loads offers and news that failed before", async ({ phone, page }) => {
  const services = ["/content/*", "/api/health-news"];
  // Set before the app opens, so that the very first load of offers and news fails.
  for (const route of services) await phone.fault({ route, status: 403 });
  await phone.open({ os: "android" });
  await reachHomeScreen(page, hoSukYi);
  const offer = page.getByText("Harbour Run").filter({ visible: true });
  const article = page.getByText("How to fall asleep").filter({ visible: true });
  // Without a status, the route no longer gets the 403. The checks after the pull rely on normal
  // answers from here on.
  for (const route of services) await phone.fault({ route });
  await expect(offer.or(article)).toHaveCount(0);
  // The drag starts at the heading's corner and goes 250 pixels down in ten moves. `boundingBox`
  // returns null for an element that isn't visible, hence the check.
  const start = await page.getByText("My Services").boundingBox();
  if (!start) throw new Error("There are no services");
  await page.mouse.move(start.x, start.y);
  await page.mouse.down();
  await page.mouse.move(start.x, start.y + 250, { steps: 10 });
  await page.mouse.up();
  await expect(offer).toBeVisible();
  await expect(article).toBeVisible();
});
