import { wongKaYan } from "../data/customers";
import { callBackPage, challengeForm } from "./contentSitePages";
import { customerProfilePage } from "./customerProfilePages";
import { findPolicyPage } from "./findPolicyPage";
import { pageForm } from "./pageForm";

/** Replaces the test environment's own `FormData`, which can't read these forms. */
class FormData {
  [Symbol.iterator] = () => [].values();
}
afterEach(() => jest.restoreAllMocks());

type Page = ReturnType<typeof findPolicyPage>;

test.each<[name: string, page: () => Page | undefined]>([
  ["the search for a policy", () => findPolicyPage("en")],
  ["the new password", () => customerProfilePage("en", "resetlogin", {}, wongKaYan)],
  ["the form for contact details", () => customerProfilePage("en", "changecontact", {}, wongKaYan)],
  ["the challenge's form", () => challengeForm("en")],
  ["the request for a call", () => callBackPage("en", wongKaYan)],
])("%s is sent only once while the response is pending, and again after a failure", async (_name, page) => {
  document.documentElement.innerHTML = String(await page());
  const answers: ((reply: Response) => void)[] = [];
  const fetch = jest.spyOn(globalThis, "fetch");
  fetch.mockImplementation(() => new Promise((resolve) => answers.push(resolve)));
  for (const script of document.querySelectorAll("script")) new Function("FormData", script.text)(FormData);
  const form = document.querySelector("form") as HTMLFormElement;
  const [button, error] = [form.querySelector("button"), form.querySelector<HTMLElement>(".error")];

  const cut = new ReadableStream({ pull: (controller) => controller.error(new Error("connection lost")) });
  for (const [index, reply] of [new Response("", { status: 500 }), new Response(cut)].entries()) {
    form.dispatchEvent(new Event("submit", { cancelable: true }));
    expect([button?.disabled, error?.hidden, fetch.mock.calls.length]).toEqual([true, true, index + 1]);
    answers[index]?.(reply);
    await new Promise((resolve) => setTimeout(resolve));
    expect([button?.disabled, error?.hidden]).toEqual([false, false]);
  }
});

test.each([
  [
    "mobile",
    ["5123 4567", "+853 6612 3456", "(852) 5123-4567", "+1 415-555-2671"],
    ["abc", "1234", "1 2 3 4 5", "        "],
  ],
  ["bill", ["580.50", "1,200", "98"], ["abc", ",", "12.345"]],
])("a claim's field %s accepts %j, but not %j", async (name, right, wrong) => {
  document.documentElement.innerHTML = String(await pageForm("en", { name: "claim" }));
  const field = document.querySelector<HTMLInputElement>(`[name=${name}]`) as HTMLInputElement;
  const isAccepted = (value: string) => {
    field.value = value;
    return field.checkValidity();
  };
  expect([...right, ...wrong].filter(isAccepted)).toEqual(right);
});
