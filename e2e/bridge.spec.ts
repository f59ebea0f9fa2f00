// Messages between web pages and the app, on two pages: one with a button for each message, and one that adds documents
// to a claim.
import type { FrameLocator, Page } from "@playwright/test";
import { expect, type Phone, test } from "./phone";

const CLAIMS = "/api/claims/eb/documents";

async function openPage(page: Page, name: string): Promise<FrameLocator> {
  await page.getByRole("tab", { name: "Web pages" }).click();
  await page.getByRole("button", { name }).click();
  // While the page slides in, a click would miss its button.
  await expect(page.getByRole("heading", { name: "Web pages" })).toHaveCount(0);
  await expect(page.getByRole("progressbar")).toHaveCount(0);
  return page.frameLocator("iframe");
}

async function signIn(phone: Phone, page: Page): Promise<void> {
  await phone.openSamples();
  await page.getByRole("button", { name: "Sign in", exact: true }).click();
}

const press = (frame: FrameLocator, name: string) => frame.getByRole("button", { name, exact: true }).click();
const answer = (frame: FrameLocator, name: string) => frame.getByRole("log").locator("li", { hasText: name }).first();

test("a page gets responses from the app, and can change the bar above it", async ({ phone, page }) => {
  await signIn(phone, page);
  const frame = await openPage(page, "Messages to the app");
  await expect(answer(frame, "RESPONSE 1")).toContainText('"refreshToken"');

  await press(frame, "GET_INFO");
  await expect(answer(frame, "GET_INFO")).toContainText("From the link");
  await press(frame, "GET_GEOLOCATION");
  await expect(answer(frame, "GET_GEOLOCATION")).toContainText('"lat": 22');
  await press(frame, "SET_CUST_STATE");
  const stored = async () => (await phone.requests("/api/customer-state")).map(({ status }) => status);
  await expect.poll(stored).toEqual([200]);
  await press(frame, "GET_CUST_STATE");
  await expect(answer(frame, "GET_CUST_STATE")).toContainText("seen");

  await press(frame, "SET_NAV_TITLE");
  await expect(page.getByRole("heading", { name: "A new title" })).toBeVisible();
  await press(frame, "SHOW_SKIP_BUTTON");
  await page.getByRole("button", { name: "Skip" }).click();
  await expect(answer(frame, "SKIP_BUTTON_CLICKED")).toBeVisible();

  await press(frame, "GO_TO");
  await expect(page.getByRole("heading", { name: "Echo" })).toBeVisible();
});

test("a value that a page stores on the device is still there after a restart", async ({ phone, page }) => {
  await signIn(phone, page);
  const frame = await openPage(page, "Messages to the app");
  await press(frame, "SET_CACHE_VALUE persist");
  await press(frame, "GET_CACHE_VALUE");
  await expect(answer(frame, "GET_CACHE_VALUE")).toContainText("green");
  await page.reload();
  await phone.startSamples();
  await openPage(page, "Messages to the app");
  await press(frame, "GET_CACHE_VALUE");
  await expect(answer(frame, "GET_CACHE_VALUE")).toContainText("green");
});

// ---- documents of a claim ----

interface Upload {
  name: string;
  mimeType: string;
  buffer: Buffer;
}

const pdf = (name: string, size: number): Upload => ({
  name,
  mimeType: "application/pdf",
  buffer: Buffer.alloc(size, "%PDF "),
});

async function add(page: Page, frame: FrameLocator, source: string, file: Upload): Promise<void> {
  await press(frame, "Add a document");
  const chooser = page.waitForEvent("filechooser");
  await page.getByRole("button", { name: source }).click();
  await (await chooser).setFiles(file);
}

test("photos and PDFs are uploaded to the claim", async ({ phone, page }) => {
  await signIn(phone, page);
  const frame = await openPage(page, "Claim documents");
  await add(page, frame, "Choose from Document", pdf("Receipt.pdf", 5000));
  await expect(frame.getByText("Receipt.pdf")).toBeVisible();
  await expect(frame.getByText("Received")).toHaveCount(1);

  const picture = { name: "Prescription.png", mimeType: "image/png", buffer: await page.screenshot() };
  await add(page, frame, "Choose from Library", picture);
  await expect(frame.getByText("Received")).toHaveCount(2);

  const documents = (await phone.requests(CLAIMS)).map(({ body }) => JSON.parse(body).document.documentBase);
  expect(documents.map(({ mimetype }) => mimetype)).toEqual(["application/pdf", "image/png"]);
  expect(Buffer.from(documents[0].content, "base64")).toEqual(pdf("", 5000).buffer);
});

test("the claim's page handles a cancelled choice, a file that's too large, and a failed upload", async ({
  phone,
  page,
}) => {
  await signIn(phone, page);
  const frame = await openPage(page, "Claim documents");
  await press(frame, "Add a document");
  await page.getByRole("button", { name: "Cancel" }).click();

  await add(page, frame, "Choose from Document", pdf("Large.pdf", 2_000_001));
  await expect(frame.getByText("Too large")).toBeVisible();

  await phone.fault({ route: CLAIMS, status: 500 });
  await add(page, frame, "Choose from Document", pdf("Receipt.pdf", 5000));
  await expect(frame.getByText("Not sent")).toBeVisible();
  await phone.fault({ route: CLAIMS });
  await press(frame, "Try again");
  await expect(frame.getByText("Received")).toBeVisible();
  await expect(frame.getByRole("listitem")).toHaveCount(2);
});
