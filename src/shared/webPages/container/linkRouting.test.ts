import { deepLinkParse } from "@/framework/deepLinkParse";
import { isPDF, type Route, routeLink } from "./linkRouting";

const rules = {
  externalLinks: ["", "https://partner.hk/"],
  blockLinks: ["https://partner.hk/x", "https://blocked.hk", "http://old.hk/", "http://shop", "http://", ""],
  label: "Claims",
  isHideBottomTabs: true,
};
const route = (url: string, navigationType?: "click" | "other") => routeLink({ url, navigationType }, rules, isPDF);

test.each<[url: string, to: Route["to"]]>([
  ["https://jov.hk/claims", "page"],
  ["http://jov.hk/", "page"],
  ["about:blank", "page"],
  ["vivuzizersit://vimo-profile/settings", "nowhere"],
  ["VIVUZIZERSIT://vimo-profile", "nowhere"],
  ["mailto:care@jov.hk", "system"],
  ["tel:+85225190000", "system"],
  ["https://jov.hk/policy.pdf?x=1", "documentViewer"],
  ["https://jov.hk/policy?docType=pdf", "documentViewer"],
  ["https://partner.hk/x.pdf", "documentViewer"],
  ["https://blocked.hk/offers", "nowhere"],
  ["https://old.hk/offers", "nowhere"],
  ["https://shop.hk/offers", "nowhere"],
  ["https://jov.hk/shop?target=blank", "system"],
  ["https://jov.hk/shop?target=top", "page"],
  ["whatsapp://send?phone=85225190000", "otherApp"],
  ["intent://pay#Intent;scheme=wallet;end", "otherApp"],
  ["file:///etc/hosts", "nowhere"],
  ["javascript:alert(1)", "nowhere"],
])("%s leads to: %s", (url, to) => {
  expect(route(url, "click")).toEqual({ to });
});

test.each<[url: string, type: "click" | "other", query: object | undefined]>([
  ["https://partner.hk/x?a=1&b=2", "click", { label: "Claims", isHideBottomTabs: "true" }],
  ["https://jov.hk/legal", "other", { label: "", isHideBottomTabs: "false" }],
  ["https://jov.hk/legal", "click", undefined],
  ["https://jov.hk/legal?x=1", "other", undefined],
])("%s by a %s opens a web view of its own: %j", (url, type, query) => {
  const found = route(url, type);
  const link = found.to === "webView" ? deepLinkParse(found.link) : undefined;
  expect(link).toEqual(
    query && { host: "vimo-webview", pathname: "", query: { url, isHideChatbotIcon: "false", ...query } },
  );
});
