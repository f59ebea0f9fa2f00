import { fillDeepLink } from "./fillDeepLink";

const values = { id: "1&admin=1#", title: "Save & Protect 50%", page: "https://jov.hk/a?b=1" };

const page = (link: string) => new URLSearchParams(link.split("?")[1]).get("url");

test.each([
  [
    "web addresses get encoded values",
    "https://jov.hk/${id}?q=${title}",
    "https://jov.hk/1%26admin%3D1%23?q=Save%20%26%20Protect%2050%25",
  ],
  [
    "web addresses by language get encoded values, too",
    { en: "https://jov.hk/en?q=${id}", zh: "https://jov.hk/zh?q=${id}" },
    "https://jov.hk/zh?q=1%26admin%3D1%23",
  ],
  ["other texts get unchanged values", "About ${title}", "About Save & Protect 50%"],
  ["a value can be a whole address", "${page}", "https://jov.hk/a?b=1"],
  ["placeholders without a value stay", "https://jov.hk/${language}/${jovId}", "https://jov.hk/zh/${jovId}"],
])("%s", (_what, url, expected) => {
  expect(page(fillDeepLink({ host: "vimo-webview", query: { url } }, "zh", values))).toBe(expected);
});
