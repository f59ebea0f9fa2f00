import { isListedPage, leadFormScript } from "./leadFormPage";

test.each`
  url                                                | list           | isListed
  ${"https://a.example/programme/offer-a/details"}   | ${["offer-a"]} | ${true}
  ${"https://a.example/programme/offer-a/details"}   | ${["offer"]}   | ${false}
  ${"https://a.example/programme/OFFER-A"}           | ${["offer-a"]} | ${false}
  ${"https://a.example/programme?page=/offer-a/#/a"} | ${["offer-a"]} | ${false}
  ${"https://a.example//"}                           | ${[""]}        | ${false}
  ${"https://a.example/offer-a"}                     | ${undefined}   | ${false}
`("$url is listed in $list: $isListed", ({ url, list, isListed }) => {
  expect(isListedPage(url, list)).toBe(isListed);
});

const page = `
  <p class="app">Get our app</p>
  <button class="btn" data-category="plan-buy">Buy</button>
  <button class="btn" data-category="buy-now">Look</button>
  <a class="link" data-category="plan-buy">Read</a>
  <button class="enquire" data-form="1" onclick="sent.push('partner')">Ask</button>`;

const run = (script: string) =>
  document.head.append(Object.assign(document.createElement("script"), { textContent: script }));

const settings = {
  cssSelectorsToHide: [".app", "#cookies"],
  dataCategorySuffixToHide: "-buy",
  triggerButtonSelector: ".enquire",
  removeAttributes: ["onclick", "data-form"],
  leadFormDeepLink: { host: "form", pathname: "/new", query: { source: { en: "</script>card", zh: "卡" } } },
};

test("the enquiry button opens the app's form once per touch, and the configured parts are hidden", () => {
  const sent: string[] = [];
  Object.assign(window, { sent, ReactNativeWebView: { postMessage: (text: string) => sent.push(text) } });
  document.body.innerHTML = page;
  // Pages report more than once that they have loaded.
  for (const script of [leadFormScript(settings), leadFormScript(settings)]) {
    expect(script).not.toContain("</script>");
    run(script);
  }

  const visible = [...document.body.children].filter((element) => getComputedStyle(element).display !== "none");
  expect(visible.map(({ textContent }) => textContent)).toEqual(["Look", "Read", "Ask"]);
  const button = document.querySelector<HTMLElement>(".enquire");
  button?.dispatchEvent(new Event("touchstart", { bubbles: true }));
  button?.click();
  const url = "vivuzizersit://form/new?source=%3C%2Fscript%3Ecard";
  expect(sent.map((text) => JSON.parse(text))).toEqual([{ action: "@VIMO_JS/GO_TO", payload: { url } }]);
});

test("a page stays as it is if its partner has no settings", () => {
  document.body.innerHTML = page;
  run(leadFormScript({}));
  expect(document.body.querySelectorAll(".btn, .app, [onclick]")).toHaveLength(4);
});
