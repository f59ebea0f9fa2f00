/*
 * Plays a customer's steps against one sandbox and reads the push inbox after each of them. The
 * steps share a browser cookie, so what one request stores is there for the next, and their order
 * matters. Details saved before the push must not count, while the same action after it removes
 * the reminder.
 */
import { BROWSER_COOKIE } from "../browsers";
import { hoSukYi } from "../data/customers";
import { createSandbox } from "../server";

const sandbox = createSandbox();
/**
 * The fixed cookie makes all requests come from one browser, to which the sandbox ties its state.
 */
const headers = { cookie: `${BROWSER_COOKIE}=inbox`, "content-type": "application/x-www-form-urlencoded" };
const contactKey = hoSukYi.jovId;

const post = (path: string, body: string) => sandbox.request(path, { method: "POST", headers, body });
const saveDetails = () => post(`/web/en/forms/contact-details?customer=${contactKey}`, "mobile=66234567");

async function reminders(): Promise<string[]> {
  const { messages } = await (await post("/phone/pushInbox", JSON.stringify({ contactKey }))).json();
  const fields: { key: string; value: string }[] = messages.flatMap((message: { keys: object[] }) => message.keys);
  // Keeps the short description of each message, and the empty lists drop the other fields.
  return fields.flatMap(({ key, value }) => (key === "messageShortDes" ? value : []));
}

// Gives `Date.now` back its real clock, so that the fake one doesn't reach other tests.
afterEach(() => jest.restoreAllMocks());

test("a reminder disappears once the customer has done what it asks for, even if they did the same before it", async () => {
  let time = Date.now();
  // Moves the clock on by a millisecond with each call. Otherwise the save and the push could fall
  // into the same millisecond, and their order would be lost.
  jest.spyOn(Date, "now").mockImplementation(() => ++time);
  await saveDetails();
  await post("/phone/pushInbox/registrations", JSON.stringify({ contactKey }));
  await post("/sandbox/push", JSON.stringify({ message: "A reminder" }));
  const cards = "Look at your family's new health cards";
  expect(await reminders()).toEqual(["Check your phone number", cards]);

  await saveDetails();
  expect(await reminders()).toEqual([cards]);

  // Opening the card page marks this policy's cards as seen, which clears the last reminder.
  await sandbox.request("/en/duvir/eb/vimo/e-health-card?policy_number=EB067890-0042&dependentNo=00", { headers });
  expect(await reminders()).toEqual([]);
});
