// Shows HTML from the configuration as a part of a screen. Its scripts never run.
import { useRef, useState } from "react";
import { Platform, useWindowDimensions, View } from "react-native";
import { WebView, type WebViewMessageEvent } from "react-native-webview";
import { htmlDocument, isScriptLink, systemTextZoom } from "./htmlDocument";

export interface HtmlLink {
  url: string;
  /** The HTML inside the pressed link. */
  innerHtml: string;
}

export interface HtmlViewProps {
  /** A whole document, or a part of one. */
  html: string;
  width?: number;
  /** In percent. By default, the text grows like the app's other texts. */
  textZoom?: number;
  /** If true, the view is as high as its parent, and scrolls. By default, it's as high as its content. */
  fill?: boolean;
  /**
   * Called for each pressed link. If it returns true, the link opens inside the view. Without `onLink`, links do
   * nothing.
   */
  onLink?(link: HtmlLink): boolean;
}

/** Reads a message of `reporter`. Pages that have opened inside the view can post messages, too, with any content. */
function readReport(data: string): { height?: unknown; url?: unknown; innerHtml?: unknown } {
  try {
    return Object(JSON.parse(data));
  } catch {
    return {};
  }
}

const isIos = Platform.OS === "ios";

/**
 * Reports the page's height and pressed links. The document's security policy blocks the page's own scripts, but not
 * this one. It may run several times in a page.
 */
const reporter = `(() => {
  const send = (report) => window.ReactNativeWebView.postMessage(JSON.stringify(report));
  const root = document.documentElement;
  if (!root) return;
  const measure = () => send({ height: Math.ceil(root.getBoundingClientRect().height) });
  measure();
  if (root.isWatched) return;
  root.isWatched = true;
  new ResizeObserver(measure).observe(root);
  document.addEventListener("click", (event) => {
    const link = event.target.closest("a[href]:not([href^='#'])");
    if (!link) return;
    event.preventDefault();
    send({ url: String(link.href), innerHtml: link.innerHTML });
  }, true);
})(); true;`;

export function HtmlView({ html, width, textZoom = systemTextZoom(), fill = false, onLink }: HtmlViewProps) {
  const view = useRef<WebView>(null);
  const inPlace = useRef("about:blank");
  const [contentHeight, setHeight] = useState(1);
  const [views, setViews] = useState(1);
  const window = useWindowDimensions();
  const fitsScreen = fill || contentHeight <= window.height;

  /**
   * The system may end a web view's process while another app is in front. The view would stay white, so it's created
   * again.
   */
  const renew = () => setViews(views + 1);

  const follow = (link: HtmlLink): boolean => {
    const stays = !isScriptLink(link.url) && (onLink?.(link) ?? false);
    if (stays) inPlace.current = link.url;
    return stays;
  };

  const handleMessage = ({ nativeEvent }: WebViewMessageEvent) => {
    const { height, url, innerHtml } = readReport(nativeEvent.data);
    // A page that has only partly loaded may have no height. But a view without height would never be drawn or
    // measured.
    if (typeof height === "number") setHeight(Math.max(1, height));
    if (typeof url !== "string" || !follow({ url, innerHtml: String(innerHtml) })) return;
    view.current?.injectJavaScript(`location.href = ${JSON.stringify(url)}; true;`);
  };

  return (
    <View
      style={fill ? { flex: 1, width } : { height: contentHeight, width }}
      pointerEvents={fill || onLink ? "auto" : "none"}
    >
      <WebView
        key={views}
        ref={view}
        source={{ html: htmlDocument(html, isIos ? `html { -webkit-text-size-adjust: ${textZoom}% }` : "") }}
        textZoom={textZoom}
        originWhitelist={["*"]}
        setSupportMultipleWindows={false}
        scrollEnabled={fill}
        nestedScrollEnabled={fill}
        bounces={false}
        overScrollMode="never"
        showsVerticalScrollIndicator={fill}
        injectedJavaScript={reporter}
        // Android runs `injectedJavaScript` when the last picture has loaded. Until then, the text would have no
        // height.
        onLoadProgress={isIos ? undefined : () => view.current?.injectJavaScript(reporter)}
        decelerationRate={0.998}
        onMessage={handleMessage}
        onContentProcessDidTerminate={renew}
        onRenderProcessGone={renew}
        onShouldStartLoadWithRequest={({ url }) =>
          url === "about:blank" || url === inPlace.current || follow({ url, innerHtml: "" })
        }
        // Android: web views may crash while a screen slides away, unless they have a software layer. But a layer that
        // is larger than the screen isn't drawn at all.
        androidLayerType={fitsScreen ? "software" : "none"}
        style={{ backgroundColor: "transparent", opacity: fitsScreen ? 0.99 : 1 }}
      />
    </View>
  );
}
