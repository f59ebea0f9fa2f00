import { wongKaYan } from "../data/customers";
import { callBackPage, challengeForm } from "./contentSitePages";
import { customerProfilePage } from "./customerProfilePages";
import { findPolicyPage } from "./findPolicyPage";

/** The tests' own can't read forms. */
class FormData {
  [Symbol.iterator] = () => [].values();
}
afterEach(() => jest.restoreAllMocks());

type Page = ReturnType<typeof findPolicyPage>;

test.each<[name: string, page: () => Page | undefined]>([
  ["a search for a policy", () => findPolicyPage("en")],
  ["a new password", () => customerProfilePage("en", "resetlogin", {}, wongKaYan)],
  ["new contact details", () => customerProfilePage("en", "changecontact", {}, wongKaYan)],
  ["a challenge", () => challengeForm("en")],
  ["a call", () => callBackPage("en", wongKaYan)],
])("%s is sent once, however late the answer is, and can be tried again when it has failed", async (_name, page) => {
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
