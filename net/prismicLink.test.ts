import { deepLinkParse } from "@/framework/deepLinkParse";
import { isPrismicLinkObjectEmpty, prismicLinkToDeeplink } from "./prismicLink";

test.each([
  [{}, {}],
  [null, {}],
  [{ link: {} as never, document: {} }, {}],
  [{ link: "http://a.hk" }, {}],
  [
    { link: "doc-1", document: {} },
    { target: "cms-webview?url=doc-1", queue: "service", mode: "login" },
  ],
  [
    { link: "https://a.hk/x?isHideBottomTabs=true#top" },
    { target: "vimo-webview?url=https%3A%2F%2Fa.hk%2Fx&isHideBottomTabs=true", queue: "service", mode: "login" },
  ],
  [
    { link: "https://vimo-deeplink.a.hk/?url=vimo-webview?url=https://b.hk&isModal=true&label=A%20B" },
    { target: "vimo-webview?url=https%3A%2F%2Fb.hk&isModal=true&label=A%20B", queue: "service", mode: "login" },
  ],
  [
    { link: "https://vimo-deeplink.a.hk/?url=vimo-banner-routing?link=x" },
    { target: "vimo-banner-routing?link=x&bannerPrismicId=id1&label=", queue: "service", mode: "login" },
  ],
])("%j becomes a link to system/deeplink", (link, query) => {
  const parts = deepLinkParse(prismicLinkToDeeplink(link, "service", "login", "id1"));
  expect(parts).toEqual({ host: "", pathname: "system/deeplink", query });
});

test("choices that the editors haven't made add no keys", () => {
  expect(prismicLinkToDeeplink({ link: "https://a.hk" }, {}, {})).toBe(
    "system/deeplink?target=vimo-webview%3Furl%3Dhttps%253A%252F%252Fa.hk",
  );
});

test.each([
  [undefined, true],
  [{}, true],
  [{ link: "#" }, true],
  [{ link: "https://a.hk" }, false],
])("%j is empty: %s", (link, empty) => {
  expect(isPrismicLinkObjectEmpty(link)).toBe(empty);
});
