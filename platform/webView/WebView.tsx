// A web page inside a screen. The screen is asked before each load and hears what happens in the page.
import { type ReactElement, type Ref, useEffect, useImperativeHandle, useState } from "react";
import { Platform, type StyleProp, type ViewStyle } from "react-native";
import { WebView as NativeWebView } from "react-native-webview";
import { toHttps } from "../links/linkRules";
import { EMPTY_WINDOWS } from "./emptyWindows";
import { eventOf, NativePage, scrollScript } from "./nativePage";
import { REPORTER } from "./pageReports";

export type NavigationType = "click" | "formsubmit" | "backforward" | "reload" | "other";

export interface WebSource {
  uri: string;
  method?: string;
  /** Android sends none with a POST. */
  headers?: Record<string, string>;
  body?: string;
}

export interface LoadRequest {
  url: string;
  title?: string;
  navigationType: NavigationType;
  canGoBack: boolean;
}

export interface WebViewEvent {
  url: string;
  /** The browser doesn't tell. */
  title?: string;
  canGoBack: boolean;
  navigationType?: NavigationType;
  loading?: boolean;
  /** Of the server's answer, when that is an error. */
  status?: number;
}

export interface PageMessage {
  data: string;
  /** Of the frame that posted it. On Android its origin only. */
  url: string;
  canGoBack: boolean;
}

export interface WebViewHandle {
  /** Throws while there is no page. */
  run(script: string): void;
  /** Also a page that has failed, or whose process the system has ended. A form may be sent once more. */
  reload(): void;
  /** Whether the page has come from a form, or would have. */
  isFromForm(): boolean;
  /** Whether a form couldn't be sent and is still there, as it was written, below the error. `reload` shows it again. */
  hasUnsentForm(): boolean;
  /** Shows the page again from which a link or a form has led to the error. False: it has gone. */
  uncover(): boolean;
  goBack(): void;
  stop(): void;
}

/** What Android says of a file that it saves. */
export interface DownloadTexts {
  begun: string;
  /** The customer keeps the app from saving files. Asked up to Android 9. */
  refused: string;
}

type Handler = (event: WebViewEvent) => void;

/** Callers may hand over any other properties too. They are ignored. */
export interface WebViewProps {
  ref?: Ref<WebViewHandle>;
  source: WebSource;
  userAgent?: string;
  scrollEnabled?: boolean;
  style?: StyleProp<ViewStyle>;
  /** English, when they're left out. */
  downloadTexts?: DownloadTexts;
  /** Drawn in place of a page that couldn't be loaded. */
  renderError?(): ReactElement;
  /**
   * Asked for every load of the page, the first address and redirects too, and for links that are pressed in its
   * frames. False: it's never requested.
   */
  onShouldStart?(request: LoadRequest): boolean;
  onLoadStart?: Handler;
  /** Android alone: it asks nobody before a form leaves, and tells of the load when its page is there. */
  onFormSent?(): void;
  /** The new page takes the place of the one before. It may be told several times. */
  onArrive?(): void;
  onLoadProgress?: Handler;
  onLoad?: Handler;
  onLoadEnd?: Handler;
  onError?: Handler;
  onHttpError?: Handler;
  /** The system has ended the page's process. */
  onTerminated?: Handler;
  /** Also after changes that load nothing: "#" links and history entries made by the page. */
  onNavigationState?: Handler;
  onMessage?(message: PageMessage): void;
  /**
   * A link or a form has brought a file, and the page stays. Android saves it itself: it tells only when there is no page
   * yet, and gives no address. What the page has made comes as a data address, and as "" when it can't be read.
   */
  onDownload?(url?: string): void;
  /** Somebody types, or the page says so. */
  onTyping?(): void;
  /** Whether a page may ask for the position and the camera. Only Android leaves that to the app. */
  mayUseDevices?(url: string): boolean;
  /** In the browser alone, where the page swallows the touches that on phones reach the screen around it. */
  onTouch?(): void;
}

const isAndroid = Platform.OS === "android";

/** What a view shows once the system has ended the one before it. */
interface Renewal {
  /** Counts the views. */
  view: number;
  /** In place of the source that the screen gave, as long as that's the same. */
  uri?: string;
  key?: string;
}

/** Android's web view doesn't ask about addresses that the app gives it, so this asks before they get there. */
function useAllowedSource({ source, onShouldStart }: WebViewProps, { view, uri, key }: Renewal): WebSource | undefined {
  const wanted = uri && key === JSON.stringify(source) ? { uri } : source;
  const [allowed, setAllowed] = useState<{ view: number; source: WebSource }>();
  // biome-ignore lint/correctness/useExhaustiveDependencies: asked once for each source, whoever answers
  useEffect(() => {
    if (!isAndroid) return;
    const request: LoadRequest = { url: wanted.uri, navigationType: "other", canGoBack: false };
    if (onShouldStart?.(request) ?? true) setAllowed({ view, source: wanted });
  }, [view, JSON.stringify(wanted)]);
  if (!isAndroid) return source;
  return allowed?.view === view ? allowed.source : undefined;
}

function nativeSource({ uri, method = "GET", headers, body }: WebSource) {
  return method === "GET" ? { uri, headers } : { uri, method, body, headers: isAndroid ? undefined : headers };
}

/** While a page loads, the screen has a sign of its own, and knows better when it may go. */
const renderNothing = () => <></>;

export function WebView({ source: { uri, ...how }, ...others }: WebViewProps) {
  const props: WebViewProps = { ...others, source: { ...how, uri: toHttps(uri) } };
  const { ref, userAgent, scrollEnabled = true, style, downloadTexts, renderError } = props;
  const [renewal, setRenewal] = useState<Renewal>({ view: 0 });
  const [hasDevices, allowDevices] = useState(props.mayUseDevices?.(props.source.uri) ?? false);
  const renew = (uri?: string) =>
    setRenewal(({ view }) => ({ view: view + 1, uri, key: JSON.stringify(page.props.source) }));
  // The package draws its error until another page has come.
  const [hasError, showError] = useState(true);
  const [page] = useState(() => new NativePage({ renew, allowDevices, showError }));
  page.props = props;
  const source = useAllowedSource(props, renewal);

  useImperativeHandle(ref, () => page, [page]);
  useEffect(() => {
    if (isAndroid) page.view?.injectJavaScript(scrollScript(scrollEnabled));
  }, [page, scrollEnabled]);

  if (!source) return null;
  return (
    <NativeWebView
      key={renewal.view}
      ref={page.attach}
      source={nativeSource(source)}
      userAgent={userAgent}
      scrollEnabled={scrollEnabled}
      style={style}
      renderError={hasError ? renderError : renderNothing}
      renderLoading={renderNothing}
      // With its own list the library hands all other links to the system without asking.
      originWhitelist={["*"]}
      domStorageEnabled
      geolocationEnabled={hasDevices}
      allowsInlineMediaPlayback
      allowsFullscreenVideo
      mediaPlaybackRequiresUserAction={false}
      // As all lists of iPhones. The package leaves it 0, with which each swipe ends at once.
      decelerationRate={0.998}
      setSupportMultipleWindows={false}
      downloadingMessage={downloadTexts?.begun}
      lackPermissionToDownloadMessage={downloadTexts?.refused}
      injectedJavaScriptBeforeContentLoaded={REPORTER + EMPTY_WINDOWS}
      onShouldStartLoadWithRequest={page.shouldStart}
      onLoadStart={({ nativeEvent }) => page.started(nativeEvent)}
      onLoadProgress={({ nativeEvent }) => page.progressed(nativeEvent)}
      onLoad={({ nativeEvent }) => page.loaded(nativeEvent)}
      onLoadEnd={({ nativeEvent }) => page.ended(nativeEvent)}
      onError={({ nativeEvent }) => page.failed(nativeEvent)}
      onHttpError={({ nativeEvent }) =>
        props.onHttpError?.({ ...eventOf(nativeEvent), status: nativeEvent.statusCode })
      }
      onFileDownload={({ nativeEvent }) => page.brought(nativeEvent.downloadUrl)}
      onContentProcessDidTerminate={({ nativeEvent }) => page.terminated(nativeEvent)}
      onRenderProcessGone={() => page.terminated()}
      onNavigationStateChange={(event) => props.onNavigationState?.(eventOf(event))}
      // Without a listener pages have no `ReactNativeWebView`.
      onMessage={({ nativeEvent }) => page.heard(nativeEvent)}
    />
  );
}
