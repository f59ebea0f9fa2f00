/*
 * Runs the three builders of props on one small configuration. `show` gives the same query to all
 * three and collects their results, with undefined where a builder refuses the entry. `links`
 * looks only at the disclaimer's buttons and parses their finished links again, so the tests can
 * compare single fields instead of encoded strings.
 */
import { deepLinkParse } from "@/framework/deepLinkParse";
import { connectSandbox } from "@/scripts/connectSandbox";
import type { Disclaimers } from "@/src/shared/messages/commonTypes";
import { getTelListModalProps, getTncModalProps, getTransitionModalProps } from "./disclaimerProps";

/**
 * The Chinese text is the English one with "!", so "Doctor!" in a result proves that the language
 * was respected.
 */
const text = (en: string) => ({ en, zh: `${en}!` });

/**
 * `untitled` lacks the title that all three builders require. `unlabelled` has a title, but its
 * phone number and its button have no label. The message of `terms` and the notes of `phones`
 * exist only in English, which tests the difference between a text that is missing and one that
 * lacks a language.
 */
const disclaimers: Disclaimers = {
  doctor: {
    title: text("Doctor"),
    showOnce: true,
    tncToggles: [{ tncId: "a", label: text("I agree to"), title: text("the terms"), deepLink: "vimo://terms" }],
    buttons: [
      {
        label: text("Accept"),
        saveTncDisclaimerState: true,
        deepLink: {
          host: "vimo-webview",
          query: {
            url: "https://jov.example/doctors",
            redirectUrlList: { vava: "https://vava.example/${language}?doctor=${doctorId}" },
            label: text("Dr ${doctorId} on ${deviceId}"),
          },
        },
      },
      { label: text("More"), deepLink: "vimo://vimo-webview/info?id=${doctorId}" },
    ],
  },
  terms: { title: text("Terms"), message: { en: "<b>$& $1</b>" } },
  phones: {
    title: text("Phones"),
    bodyContent: [{ label: text("Help"), value: "(852) 2519 0000", notes: { en: "By day" } }],
    okButton: {},
  },
  untitled: { message: text("?"), bodyContent: [], buttons: [] },
  unlabelled: { title: text("?"), message: text("?"), bodyContent: [{ value: "1" } as never], buttons: [{}] },
};

beforeEach(connectSandbox);

/**
 * These values come back in the buttons' links: `componentId` in the query, and `deviceId` in
 * place of its placeholder.
 */
const opener = { language: "zh", componentId: "Component7", deviceId: "phone" };
const show = (query: Record<string, string>, language = "zh") => ({
  disclaimer: getTransitionModalProps(query, disclaimers, { ...opener, language }),
  terms: getTncModalProps(query, disclaimers, language),
  phones: getTelListModalProps(query, disclaimers, language),
});
const links = (query: Record<string, string>) =>
  show({ disclaimer: "doctor", ...query }).disclaimer?.buttons.map(({ deepLink }) => deepLinkParse(deepLink));

// The titles stand in the order disclaimer, terms, phones. "doctor" has no message, so the terms
// overlay refuses it, and "terms" has no `bodyContent`, so the hotlines do. "constructor" exists
// on every plain object through its prototype, and would be found if `build` didn't check for own
// keys.
test.each([
  ["", [undefined, undefined, undefined]],
  ["constructor", [undefined, undefined, undefined]],
  ["untitled", [undefined, undefined, undefined]],
  ["unlabelled", [undefined, "?!", undefined]],
  ["doctor", ["Doctor!", undefined, undefined]],
  ["terms", ["Terms!", "Terms!", undefined]],
  ["phones", ["Phones!", undefined, "Phones!"]],
])("the disclaimer %j only shows where it has all texts", (disclaimer, titles) => {
  // The link can only name a disclaimer, not bring its own texts.
  const shown = show({ disclaimer, title: "Forged", message: "Forged" });
  expect([shown.disclaimer, shown.terms, shown.phones].map((props) => props?.title)).toEqual(titles);
});

// `required` only throws if there is no text at all. The Chinese message of "terms" is therefore
// "", and the props are still built.
test("a text without this language is empty, and a missing label has a default", () => {
  expect(show({ disclaimer: "terms" })).toMatchObject({
    disclaimer: { message: "", buttons: [], showOnce: false },
    terms: { message: "", closeButton: { label: "Close" }, postfixScreenInfo: "terms" },
  });
  // "$&" and "$1" have a meaning in the replacement string of `replace`. They must come through
  // unchanged.
  expect(show({ disclaimer: "terms" }, "en").terms?.message).toBe("<b>$& $1</b>");
  // `okButton` is an empty object and `bookOnlineButton` is absent; both get their default label.
  // The English notes become undefined in Chinese, which `toEqual` treats like an absent key.
  expect(show({ disclaimer: "phones", moduleName: "life" }).phones).toEqual({
    title: "Phones!",
    subTitle: "",
    bodyContent: [{ label: "Help!", value: "(852) 2519 0000" }],
    okButton: { label: "Close" },
    bookOnlineButton: { label: "BOOK ONLINE" },
    moduleTitle: "",
    moduleName: "life",
  });
});

// "vava" picks the address from the button's `redirectUrlList`, and then the placeholders are
// filled. Inside the address, "7&admin=1" turns into "7%26admin%3D1", so it remains one value and
// can't add a parameter. In the label, it stays readable. The second button has no address, so its
// `url` is empty.
test("every button's link gets the values of the first link, which can't change its target", () => {
  const commonQuery = { requestBody: "", componentId: "Component7" };
  expect(links({ redirectTarget: "vava", doctorId: "7&admin=1" })).toEqual([
    {
      host: "vimo-webview",
      pathname: "",
      query: {
        ...commonQuery,
        url: "https://vava.example/zh?doctor=7%26admin%3D1",
        redirectTarget: "vava",
        redirectUrlList: "",
        label: "Dr 7&admin=1 on phone!",
      },
    },
    {
      host: "vimo-webview",
      pathname: "/info",
      query: { ...commonQuery, url: "", redirectTarget: "vava", id: "7&admin=1" },
    },
  ]);
});

// None of these is an own key of `redirectUrlList`, so `chooseAddress` falls back to the button's
// `url`. The `requestBody` of the first link is passed on all the same.
test.each(["", "unknown", "constructor"])(
  "with the redirect target %j, a button keeps its own address",
  (redirectTarget) => {
    const [first] = links({ redirectTarget, requestBody: "a=1" }) ?? [];
    expect(first?.query).toMatchObject({ url: "https://jov.example/doctors", redirectTarget, requestBody: "a=1" });
  },
);
