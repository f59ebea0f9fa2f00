// Shows a web page inside a screen. The screen decides about each load, and receives the page's events.
import { type ReactElement, type Ref, useEffect, useImperativeHandle, useState } from "react";
import { Platform, type StyleProp, type ViewStyle } from "react-native";
import { WebView as NativeWebView } from "react-native-webview";
import { toHttps } from "../links/linkRules";
import { EMPTY_WINDOWS_SCRIPT } from "./emptyWindows";
import { eventOf, NativePage, scrollScript } from "./nativePage";
import { REPORTER_SCRIPT } from "./pageReports";

export type NavigationType = "click" | "formsubmit" | "backforward" | "reload" | "other";

export interface WebSource {
  uri: string;
  method?: string;
  /** Android doesn't send these with a POST. */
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
  /** Undefined in the browser. */
  title?: string;
  canGoBack: boolean;
  navigationType?: NavigationType;
  loading?: boolean;
  /** The HTTP status, if it's an error. */
  status?: number;
}

export interface PageMessage {
  data: string;
  /** The address of the frame that posted the message. On Android, it's only the origin. */
  url: string;
  canGoBack: boolean;
}

export interface WebViewHandle {
  /** Throws if there is no page. */
  run(script: string): void;
  /** Works for pages that have failed, too, and for those whose process the system has ended. May send a form again. */
  reload(): void;
  /** Returns true if the page is the response to a form, or would have been if it hadn't failed. */
  isFromForm(): boolean;
  /**
   * Returns true if a form couldn't be sent, and is still there below the error, with all that was typed in it.
   * `reload` shows it again.
   */
  hasUnsentForm(): boolean;
  /**
   * Hides the error, and returns to the page that contained the failed link or form. Returns false if that page is gone.
   */
  hideError(): boolean;
  goBack(): void;
  stop(): void;
}

/** Android: messages about a file that the web view saves. */
export interface DownloadTexts {
  begun: string;
  /** Shown if the customer doesn't allow the app to save files. Only Android 9 and older versions ask. */
  refused: string;
}

type Handler = (event: WebViewEvent) => void;

/** Callers may pass any other props. They are ignored. */
export interface WebViewProps {
  ref?: Ref<WebViewHandle>;
  source: WebSource;
  userAgent?: string;
  scrollEnabled?: boolean;
  style?: StyleProp<ViewStyle>;
  /** English by default. */
  downloadTexts?: DownloadTexts;
  /** Replaces a page that couldn't be loaded. */
  renderError?(): ReactElement;
  /**
   * Called before every load of the page, including the first address and redirects, and for links that are pressed in
   * its frames. If it returns false, nothing is requested. Android doesn't call it for forms: see `onFormSent`.
   */
  onShouldStart?(request: LoadRequest): boolean;
  onLoadStart?: Handler;
  /**
   * Called when the page sends a form. Android only: it doesn't call `onShouldStart` for forms, and calls `onLoadStart`
   * only when the new page is there.
   */
  onFormSent?(): void;
  /** Called when a new page begins to replace the last one, perhaps several times for the same page. */
  onArrive?(): void;
  onLoadProgress?: Handler;
  onLoad?: Handler;
  onLoadEnd?: Handler;
  onError?: Handler;
  onHttpError?: Handler;
  /** The system has ended the page's process. */
  onTerminated?: Handler;
  /** Called after changes that load nothing, too: "#" links, and history entries that the page adds. */
  onNavigationState?: Handler;
  onMessage?(message: PageMessage): void;
  /**
   * Called when a link or a form has returned a file instead of a page. For a file that the page has created, `url` is
   * a data address, or "" if the file can't be read. Android saves files itself, and only calls this if there is no
   * page to return to, without `url`.
   */
  onDownload?(url?: string): void;
  /** The customer is typing, or the page claims it. */
  onTyping?(): void;
  /** Android: returns true if a page may ask for the position and the camera. iOS asks the customer itself. */
  mayUseDevices?(url: string): boolean;
  /** Browser only. There, touches on the page don't reach the screen around it. On phones, they do. */
  onTouch?(): void;
}

const isAndroid = Platform.OS === "android";

/** Describes the current view. Android: `reload` sometimes has to create a new one. */
interface Renewal {
  /** The number of the view. */
  view: number;
  /**
   * The address that the new view loads instead of the screen's source. It's ignored once the source has changed: `key`
   * is the source from before.
   */
  uri?: string;
  key?: string;
}

/**
 * Android's web view doesn't ask about addresses that come from the app. So this asks `onShouldStart` first, and
 * returns undefined until the source is allowed.
 */
function useAllowedSource({ source, onShouldStart }: WebViewProps, { view, uri, key }: Renewal): WebSource | undefined {
  const wanted = uri && key === JSON.stringify(source) ? { uri } : source;
  const [allowed, setAllowed] = useState<{ view: number; source: WebSource }>();
  // biome-ignore lint/correctness/useExhaustiveDependencies: asks once for each source, even if the handler changes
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

/** The screen has its own loading view, and knows better when to hide it. */
const renderNothing = () => <></>;

export function WebView({ source: { uri, ...how }, ...others }: WebViewProps) {
  const props: WebViewProps = { ...others, source: { ...how, uri: toHttps(uri) } };
  const { ref, userAgent, scrollEnabled = true, style, downloadTexts, renderError } = props;
  const [renewal, setRenewal] = useState<Renewal>({ view: 0 });
  const [hasDevices, allowDevices] = useState(props.mayUseDevices?.(props.source.uri) ?? false);
  const renew = (uri?: string) =>
    setRenewal(({ view }) => ({ view: view + 1, uri, key: JSON.stringify(page.props.source) }));
  // The package shows its error until another page has loaded. `hideError` must hide it earlier.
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
      // With the default list, the package passes links that aren't web addresses to the system without asking.
      originWhitelist={["*"]}
      domStorageEnabled
      geolocationEnabled={hasDevices}
      allowsInlineMediaPlayback
      allowsFullscreenVideo
      mediaPlaybackRequiresUserAction={false}
      // iOS: the same as in lists. The package's default is 0, which stops each swipe at once.
      decelerationRate={0.998}
      setSupportMultipleWindows={false}
      downloadingMessage={downloadTexts?.begun}
      lackPermissionToDownloadMessage={downloadTexts?.refused}
      injectedJavaScriptBeforeContentLoaded={REPORTER_SCRIPT + EMPTY_WINDOWS_SCRIPT}
      onShouldStartLoadWithRequest={page.shouldStart}
      onLoadStart={({ nativeEvent }) => page.started(nativeEvent)}
      onLoadProgress={({ nativeEvent }) => page.progressed(nativeEvent)}
      onLoad={({ nativeEvent }) => page.loaded(nativeEvent)}
      onLoadEnd={({ nativeEvent }) => page.ended(nativeEvent)}
      onError={({ nativeEvent }) => page.failed(nativeEvent)}
      onHttpError={({ nativeEvent }) =>
        props.onHttpError?.({ ...eventOf(nativeEvent), status: nativeEvent.statusCode })
      }
      onFileDownload={({ nativeEvent }) => page.fileReceived(nativeEvent.downloadUrl)}
      onContentProcessDidTerminate={({ nativeEvent }) => page.terminated(nativeEvent)}
      onRenderProcessGone={() => page.terminated()}
      onNavigationStateChange={(event) => props.onNavigationState?.(eventOf(event))}
      // Without a listener pages have no `ReactNativeWebView`.
      onMessage={({ nativeEvent }) => page.messageReceived(nativeEvent)}
    />
  );
}
