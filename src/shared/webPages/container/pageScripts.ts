// Scripts that run in each page after it has loaded.
import { matchesAny } from "@/framework/patterns";
import { buildSetting } from "@/platform/device/buildSettings";
import { literal, onlyAt } from "../scriptPieces";
import type { InjectCss, WebViewProps } from "../webViewProps";

/** `payload` is JavaScript code, not a value. */
const post = (action: string, payload?: string) =>
  `window.ReactNativeWebView.postMessage(JSON.stringify({ action: ${literal(action)}, payload: ${payload} }))`;

const SCROLL_UP = "window.scrollTo(0, 0);";

/** Defines `setCookie`, `getCookie` and `deleteCookie`, for pages and for the scripts that run later. */
function utilityScript(): string {
  return `(function () {
    var corporate = ${literal(buildSetting("CORPORATE_WEB_DOMAIN"))};
    // Browsers refuse cookies for a domain that the page isn't in.
    var defaults = location.hostname.endsWith(corporate) ? { domain: corporate, path: "/" } : { path: "/" };
    window.setCookie = function (name, value, days = 9999, options = {}, secure = false) {
      var expires = new Date(Date.now() + days * 86400000).toUTCString();
      var attributes = Object.entries({ ...defaults, ...options }).map((entry) => entry.join("="));
      var text = [name + "=" + encodeURIComponent(value), "expires=" + expires].concat(secure ? "secure" : [], attributes);
      document.cookie = text.join("; ");
    };
    window.getCookie = function (name) {
      var pairs = document.cookie.split("; ").map((cookie) => cookie.split("="));
      var found = pairs.filter((pair) => pair[0] === name).pop();
      return found ? decodeURIComponent(found[1]) : "";
    };
    window.deleteCookie = function (name, path = "/") {
      window.setCookie(name, "", -1, { path: path });
    };
  })();`;
}

const REPORT_HEIGHT = `(function () {
  var sizes = [document.body, document.documentElement].flatMap((element) =>
    element ? [element.scrollHeight, element.offsetHeight, element.clientHeight] : []);
  ${post("@VIMO_JS/WEBVIEW_HEIGHT", "Math.max(...sizes)")};
})();`;

/** Makes a script run only once in each document. The end of a load can be reported several times. */
const once = (mark: string, script: string) => `if (!window.${mark}) { window.${mark} = true; ${script} }`;

const REPORT_HISTORY = once(
  "vimoReportsHistory",
  `(function () {
    var report = () => ${post("@VIMO_JS/POP_STATE", "{ href: location.href }")};
    document.addEventListener("popstate", report);
    window.addEventListener("popstate", report);
    window.addEventListener("hashchange", report);
  })();`,
);

/** Some phones fire full-screen events on the document, others on each video. */
const REPORT_FULL_SCREEN = once(
  "vimoReportsFullScreen",
  `(function () {
    var element = () => document.fullscreenElement || document.webkitFullscreenElement;
    var enter = () => ${post("@VIMO_JS/ENTER_FULL_SCREEN")};
    var exit = () => ${post("@VIMO_JS/EXIT_FULL_SCREEN")};
    for (var name of ["fullscreenchange", "webkitfullscreenchange"]) {
      document.addEventListener(name, () => (element() ? enter() : exit()));
    }
    for (var video of document.querySelectorAll("video")) {
      video.addEventListener("webkitbeginfullscreen", enter);
      video.addEventListener("webkitendfullscreen", exit);
    }
  })();`,
);

/** Sets the cookie with the customer's id. Needs `utilityScript`. */
const customerIdScript = (pageUrl: string, cookieName: string, jovId: string): string =>
  onlyAt(pageUrl, `setCookie(${literal(cookieName)}, ${literal(jovId)}, 9999, { sameSite: "Lax" }, true);`);

// ---- looks ----

export interface DeviceMeta {
  os: string;
  model: string;
}

/**
 * Returns true if the styles for this condition apply to the device. The condition is "*", or a field of the device
 * with its value or a pattern: "os:ios".
 */
function applies(condition: string, device: DeviceMeta): boolean {
  if (condition === "*") return true;
  const [field = "", pattern] = condition.split(":");
  const value = Object.hasOwn(device, field) ? device[field as keyof DeviceMeta] : undefined;
  return value !== undefined && pattern !== undefined && (value === pattern || matchesAny([pattern], value));
}

function styleScript(rules: InjectCss, device: DeviceMeta): string {
  const text = Object.entries(rules)
    .filter(([condition]) => applies(condition, device))
    .flatMap(([, selectors]) => Object.entries(selectors))
    .map(([selector, style]) => {
      const members = Object.entries(style).map(([property, value]) => `${property}:${value};`);
      return `${selector}{${members.join("")}}`;
    })
    .join("");
  return appendToHead("style", { textContent: text });
}

const appendToHead = (tag: string, fields: Record<string, string>) =>
  `if (document.head) document.head.append(Object.assign(document.createElement(${literal(tag)}), ${literal(fields)}));`;

const viewport = (content: string) => appendToHead("meta", { name: "viewport", content });

interface Page {
  url: string;
  isTrusted: boolean;
}
type Options = Pick<WebViewProps, "isScrollUp" | "injectJs" | "injectCss"> & {
  corpWebCookieName: string;
  jovId?: string;
};

/** Returns the scripts that run once after a page has loaded, in this order. */
export function loadEndScripts({ url, isTrusted }: Page, options: Options, device: DeviceMeta): string[] {
  const { isScrollUp, injectJs, injectCss = {}, corpWebCookieName, jovId = "" } = options;
  const own = isTrusted ? [injectJs, corpWebCookieName && customerIdScript(url, corpWebCookieName, jovId)] : [];
  const scripts = [
    isScrollUp && SCROLL_UP,
    utilityScript(),
    REPORT_HEIGHT,
    REPORT_HISTORY,
    REPORT_FULL_SCREEN,
    ...own,
    Object.keys(injectCss).length > 0 && styleScript(injectCss, device),
  ];
  return scripts.filter((script) => typeof script === "string" && script !== "") as string[];
}

/** Prevents zooming, and scales down the card companies' pages, which are too wide for a phone. */
export function viewportScript(): string {
  const hosts = buildSetting("CARD_PAYMENT_DOMAINS").split(",").filter(Boolean);
  const forCards = viewport("width=device-width, initial-scale=0.8, maximum-scale=0.8, user-scalable=no");
  // Browsers use the last viewport tag.
  return `${viewport("width=device-width, initial-scale=1, maximum-scale=1, user-scalable=0")}
    if (${literal(hosts)}.some((host) => location.host.includes(host))) { ${forCards} }`;
}
