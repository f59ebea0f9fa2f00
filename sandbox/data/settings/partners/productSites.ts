// Partners whose product pages open the app's own contact form.
import type { Texts } from "../../configuration";

const site = (form: object, uidWhiteList: readonly string[]) => ({
  uidWhiteList,
  cssSelectorsToHide: [".partner-app", "#cookies"],
  dataCategorySuffixToHide: "-buy",
  triggerButtonSelector: ".btn.enquiry",
  removeAttributes: ["onclick", "data-partner-form"],
  leadFormDeepLink: { host: "vimo-my-privileges", ...form },
  closeButtonDeepLink: { host: "vimo-home" },
});

export const productSites = {
  "vimo-ps-zestra-card": site({ pathname: "/meet-our-consultant" }, ["wellness-card"]),
  "vimo-ps-women-product": site({ pathname: "/lead-generation", query: { leadSource: "women-product" } }, [
    "plan-for-women",
  ]),
};

const productLink = (origin: string, host: string, pathname: string, page: string, label: Texts) => ({
  host,
  pathname,
  query: { url: `${origin}/web/\${language}/products/${page}`, label },
});

export const productLinks = (origin: string) => ({
  zestraCard: productLink(origin, "vimo-ps-zestra-card", "/zestra-webview", "zestra/wellness-card", {
    en: "Wellness Card",
    zh: "康體優惠卡",
  }),
  womenProduct: productLink(origin, "vimo-ps-women-product", "/leadgeneration-webview", "lumora/plan-for-women", {
    en: "Lumora for Women",
    zh: "瑩嵐女性保障",
  }),
});
