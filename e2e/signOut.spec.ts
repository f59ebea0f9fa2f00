// What a customer leaves on the phone.
import type { Page } from "@playwright/test";
import { chanTaiMan } from "../sandbox/data/customers";
import { customerName, reachHomeScreen } from "./customer";
import { expect, test } from "./phone";

/** For the page: a line for each value in the app's store and in the browser's stores, with its place. */
const LINES = `(async () => {
  const lines = [];
  const add = (place, value) => {
    if (typeof value === "object" && value) for (const key of Object.keys(value)) add(place + "/" + key, value[key]);
    else lines.push(place + ": " + value);
  };
  // React hands the store to all screens.
  const storeIn = (part) => part && (part.memoizedProps?.store ?? storeIn(part.child) ?? storeIn(part.sibling));
  const root = [...document.querySelectorAll("*")].flatMap((element) =>
    Object.keys(element).filter((key) => key.startsWith("__reactContainer$")).map((key) => element[key]))[0];
  add("store", storeIn(root.stateNode.current).getState());
  add("phone", { ...localStorage });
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

test("a sign-out leaves nothing of the customer, but for the push service's own records", async ({ phone, page }) => {
  const { profile, jovId, loginId, policies } = chanTaiMan;
  await phone.open();
  await reachHomeScreen(page);
  const tokens = (await linesWith(page, ["ccessToken: "])).map((line) => line.split(": ").at(-1) ?? "");
  const numbers = policies.map(({ policyNumber }) => policyNumber);
  const words = [profile.englishName ?? "", profile.mdmId, ...profile.mobileNo, jovId, loginId, ...numbers, ...tokens];
  expect((await linesWith(page, words)).length).toBeGreaterThan(20);

  await dispatch(page, "SIGN_OUT_START");
  await expect(page.getByTestId("button-login")).toBeVisible();
  await expect(customerName(page)).toHaveCount(0);
  const left = async () =>
    (await linesWith(page, words.filter(Boolean))).filter((line) => !line.includes("/phone/push"));
  await expect.poll(left).toEqual([]);
});
