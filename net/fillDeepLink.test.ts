import { fillDeepLink } from "./fillDeepLink";

const values = { id: "1&admin=1#", title: "Save & Protect 50%", page: "https://jov.hk/a?b=1" };

const page = (link: string) => new URLSearchParams(link.split("?")[1]).get("url");

test.each([
  [
    "a web address takes it encoded",
    "https://jov.hk/${id}?q=${title}",
    "https://jov.hk/1%26admin%3D1%23?q=Save%20%26%20Protect%2050%25",
  ],
  [
    "in each language",
    { en: "https://jov.hk/en?q=${id}", zh: "https://jov.hk/zh?q=${id}" },
    "https://jov.hk/zh?q=1%26admin%3D1%23",
  ],
  ["a text takes it as it is", "About ${title}", "About Save & Protect 50%"],
  ["a whole address fits in one piece", "${page}", "https://jov.hk/a?b=1"],
  ["other places stay for those who fill them", "https://jov.hk/${language}/${jovId}", "https://jov.hk/zh/${jovId}"],
])("%s", (_what, url, expected) => {
  expect(page(fillDeepLink({ host: "vimo-webview", query: { url } }, "zh", values))).toBe(expected);
});
