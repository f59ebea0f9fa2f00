// The customer's data on the phone, before and after a sign-out.
import type { Page } from "@playwright/test";
import { chanTaiMan } from "../sandbox/data/customers";
import { customerName, loginButton, reachHomeScreen, waitForPage } from "./customer";
import { expect, type Phone, test } from "./phone";

/**
 * Runs in the page. Resolves with a line "<path>: <value>" for each value in the app's store and in the browser's
 * storage. IndexedDB: the lines contain only the keys.
 */
const LINES = `(async () => {
  const lines = [];
  const add = (place, value) => {
    if (typeof value === "object" && value) for (const key of Object.keys(value)) add(place + "/" + key, value[key]);
    else lines.push(place + ": " + value);
  };
  // Finds the app's store in the props of a React component.
  const storeIn = (part) => part && (part.memoizedProps?.store ?? storeIn(part.child) ?? storeIn(part.sibling));
  const root = [...document.querySelectorAll("*")].flatMap((element) =>
    Object.keys(element).filter((key) => key.startsWith("__reactContainer$")).map((key) => element[key]))[0];
  add("store", storeIn(root.stateNode.current).getState());
  add("phone", { ...localStorage, ...sessionStorage, cookies: document.cookie });
  const answer = (request) => new Promise((resolve) => (request.onsuccess = () => resolve(request.result)));
  for (const { name } of await indexedDB.databases()) {
    const database = await answer(indexedDB.open(name));
    for (const table of database.objectStoreNames) {
      for (const key of await answer(database.transaction(table).objectStore(table).getAllKeys())) add(name, key);
    }
    database.close();
  }
  return lines;
})()`;

const linesWith = async (page: Page, words: readonly string[]) =>
  (await page.evaluate<string[]>(LINES)).filter((line) => words.some((word) => line.includes(word)));

const dispatch = (page: Page, type: string) =>
  page.evaluate((action) => globalThis.commands?.["Dispatch action"]?.(action as never), type);

/** Makes the app and its pages store data of every kind: a document, values of web pages, lists from the server. */
async function useApp(phone: Phone, page: Page): Promise<void> {
  // Web pages in frames use the same storage as the app.
  await page.evaluate(() => localStorage.setItem("a page's own", "Chan Tai Man"));
  await page.getByRole("button", { name: "My Policy" }).click();
  await page.getByRole("button", { name: "PN: 501-2345678" }).click();
  const policy = await waitForPage(page, "Step Ahead Critical Illness Plan");
  await policy.getByRole("link", { name: "Policy contract" }).click();
  const contract = page.getByRole("dialog", { name: "Policy contract 501-2345678.pdf" });
  await contract.getByText("Close", { exact: true }).click();
  await phone.emit({ type: "link", url: "vivuzizersit://vimo-webinar/landing" });
  await waitForPage(page, "Webinars");
  await phone.emit({ type: "link", url: "vivuzizersit://vimo-chat" });
  await expect(page.frameLocator("iframe").last().getByText("Hello, I'm Vimo.")).toBeVisible();
}

async function forgetPasscode(phone: Phone, page: Page): Promise<void> {
  await phone.restartApp();
  await loginButton(page).click();
  await page.getByRole("button", { name: "I have forgotten my PIN" }).click();
  await page.getByRole("button", { name: "OK", exact: true }).click();
}

/** Starts a sign-out, and reloads the app before it has ended. The next start must complete the sign-out. */
async function signOutAndClose(phone: Phone, page: Page): Promise<void> {
  const release = await phone.hold("/phone/cookies");
  await dispatch(page, "SIGN_OUT_START");
  await expect(page.getByRole("progressbar")).toBeVisible();
  await page.reload();
  release();
  // Until this button appears, only `BeforeLoginSkeleton` is there.
  await expect(page.getByTestId("button-enquire")).toBeVisible();
}

const ways = {
  "in the app": (_phone: Phone, page: Page) => dispatch(page, "SIGN_OUT_START"),
  "interrupted by a restart": signOutAndClose,
  "on the PIN screen": forgetPasscode,
};

for (const [how, signOut] of Object.entries(ways)) {
  test(`a sign-out ${how} deletes all customer data, apart from the push service's own records`, async ({
    phone,
    page,
  }) => {
    const { profile, jovId, loginId, policies } = chanTaiMan;
    await phone.open();
    await reachHomeScreen(page);
    await useApp(phone, page);
    const tokens = (await linesWith(page, ["ccessToken: "])).map((line) => line.split(": ").at(-1) ?? "");
    const numbers = policies.map(({ policyNumber }) => policyNumber);
    const words = [
      profile.englishName ?? "",
      profile.mdmId,
      ...profile.mobileNo,
      jovId,
      loginId,
      ...numbers,
      ...tokens,
    ];
    expect((await linesWith(page, words)).length).toBeGreaterThan(20);
    expect(await linesWith(page, ["Policy contract 501-2345678.pdf"])).toHaveLength(1);

    await signOut(phone, page);
    await expect(loginButton(page)).toHaveText("LOGIN / REGISTER");
    await expect(customerName(page)).toHaveCount(0);
    const left = async () =>
      (await linesWith(page, words.filter(Boolean))).filter((line) => !line.includes("/phone/push"));
    await expect.poll(left).toEqual([]);
  });
}
