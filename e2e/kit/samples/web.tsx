// Web content inside a screen. /kit?part=web&html=<p>…</p> shows any HTML.
import { HtmlView } from "@/platform/webView/HtmlView";
import { type LoadRequest, WebView } from "@/platform/webView/WebView";
import { part } from "../address";
import { logPress } from "../presses";
import { type Samples, Screen, text } from "../sample";

const terms = text(
  "<p>Cover starts on the <b>first day</b> of your trip. Call us at <a href='tel:+85225190000'>2519 0000</a>.</p>",
  "<p>保障由旅程<b>首日</b>起生效。查詢請致電 <a href='tel:+85225190000'>2519 0000</a>。</p>",
);
const html = new URLSearchParams(window.location.search).get("html") ?? terms;

/** Refuses links of other apps and addresses with a sign-in code, as some of the app's screens do. */
function mayLoad({ url }: LoadRequest): boolean {
  const isRefused = !url.startsWith("http") || url.includes("code=");
  if (isRefused) logPress(`refused ${url}`);
  return !isRefused;
}

export const samples: Samples = {
  HtmlView: {
    "as high as its text": () => <HtmlView html={html} onLink={({ url }) => Boolean(logPress(`link ${url}`))} />,
  },
  WebView: {
    // Only on its own page: it would slow down the page with all samples.
    "a page of the sandbox": () =>
      part === "web" && (
        <Screen height={560}>
          <WebView
            source={{ uri: `${window.location.origin}/pages/links` }}
            onShouldStart={mayLoad}
            onMessage={({ data }) => logPress(`message ${data}`)}
          />
        </Screen>
      ),
  },
};
