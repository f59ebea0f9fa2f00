// A web page inside a screen. The screen is asked before each load and hears what happens in the page.
import { type ReactElement, type Ref, useEffect, useImperativeHandle, useRef, useState } from "react";
import { Platform, type StyleProp, type ViewStyle } from "react-native";
import { WebView as NativeWebView } from "react-native-webview";
import type {
  ShouldStartLoadRequest,
  WebViewNativeEvent,
  WebViewNavigation,
} from "react-native-webview/lib/WebViewTypes";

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
  canGoBack: boolean;
  navigationType?: NavigationType;
  loading?: boolean;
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
  reload(): void;
  goBack(): void;
  stop(): void;
}

type Handler = (event: WebViewEvent) => void;

/** Callers may hand over any other properties too. They are ignored. */
export interface WebViewProps {
  ref?: Ref<WebViewHandle>;
  source: WebSource;
  userAgent?: string;
  scrollEnabled?: boolean;
  style?: StyleProp<ViewStyle>;
  /** Drawn in place of a page that couldn't be loaded. */
  renderError?(): ReactElement;
  /** Asked for every load, the first address and redirects too. False: it's never requested. */
  onShouldStart?(request: LoadRequest): boolean;
  onLoadStart?: Handler;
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
  /** In the browser alone, where the page swallows the touches that on phones reach the screen around it. */
  onTouch?(): void;
}

const isAndroid = Platform.OS === "android";

const kindOf = (type: WebViewNavigation["navigationType"] | undefined): NavigationType =>
  type === "formresubmit" ? "formsubmit" : (type ?? "other");

function eventOf(event: WebViewNativeEvent & Partial<WebViewNavigation>): WebViewEvent {
  const { url, canGoBack, loading, navigationType } = event;
  return { url, canGoBack, loading, navigationType: navigationType && kindOf(navigationType) };
}

/** Android's web view doesn't ask about addresses that the app gives it, so this asks before they get there. */
function useAllowedSource({ source, onShouldStart }: WebViewProps): WebSource | undefined {
  const key = JSON.stringify(source);
  const [allowed, setAllowed] = useState<{ key: string; source: WebSource }>();
  // biome-ignore lint/correctness/useExhaustiveDependencies: asked once for each source, whoever answers
  useEffect(() => {
    if (!isAndroid) return;
    const request: LoadRequest = { url: source.uri, navigationType: "other", canGoBack: false };
    if (onShouldStart?.(request) ?? true) setAllowed({ key, source });
  }, [key]);
  return isAndroid ? allowed?.source : source;
}

function nativeSource({ uri, method = "GET", headers, body }: WebSource) {
  return method === "GET" ? { uri, headers } : { uri, method, body, headers: isAndroid ? undefined : headers };
}

/** Only iOS can switch a page's scrolling off itself. */
const scrollScript = (enabled: boolean): string =>
  `document.documentElement.style.overflow = ${enabled ? '""' : '"hidden"'}; true;`;

export function WebView(props: WebViewProps) {
  const { ref, userAgent, scrollEnabled = true, style, renderError, onMessage } = props;
  const view = useRef<NativeWebView>(null);
  const isArriving = useRef(false);
  const source = useAllowedSource(props);

  useImperativeHandle(ref, () => {
    const page = () => {
      if (!view.current) throw new Error("There is no page.");
      return view.current;
    };
    return {
      run: (script) => page().injectJavaScript(script),
      reload: () => view.current?.reload(),
      goBack: () => view.current?.goBack(),
      stop: () => view.current?.stopLoading(),
    };
  }, []);

  useEffect(() => {
    if (isAndroid) view.current?.injectJavaScript(scrollScript(scrollEnabled));
  }, [scrollEnabled]);

  const shouldStart = ({ url, title, canGoBack, navigationType }: ShouldStartLoadRequest): boolean =>
    props.onShouldStart?.({ url, title, canGoBack, navigationType: kindOf(navigationType) }) ?? true;

  // A page that changes its own history "starts a load" on Android, though nothing is on its way, and "ends" one on
  // iOS, with a navigation type that true ends don't have. `onNavigationState` hears of it anyway.
  const started = (event: WebViewEvent) => {
    if (!isAndroid || event.loading || isArriving.current) props.onLoadStart?.(event);
  };
  const progressed = (event: WebViewEvent, progress: number) => {
    isArriving.current = progress < 1;
    props.onLoadProgress?.(event);
  };
  const ended = (event: WebViewEvent, handler: Handler | undefined) => {
    if (isAndroid || !event.navigationType) handler?.(event);
  };
  const loaded = (event: WebViewEvent) => {
    if (isAndroid && !scrollEnabled) view.current?.injectJavaScript(scrollScript(false));
    ended(event, props.onLoad);
  };

  if (!source) return null;
  return (
    <NativeWebView
      ref={view}
      source={nativeSource(source)}
      userAgent={userAgent}
      scrollEnabled={scrollEnabled}
      style={style}
      renderError={renderError}
      // With its own list the library hands all other links to the system without asking.
      originWhitelist={["*"]}
      domStorageEnabled
      geolocationEnabled
      allowsInlineMediaPlayback
      allowsFullscreenVideo
      mediaPlaybackRequiresUserAction={false}
      setSupportMultipleWindows={false}
      onShouldStartLoadWithRequest={shouldStart}
      onLoadStart={({ nativeEvent }) => started(eventOf(nativeEvent))}
      onLoadProgress={({ nativeEvent }) => progressed(eventOf(nativeEvent), nativeEvent.progress)}
      onLoad={({ nativeEvent }) => loaded(eventOf(nativeEvent))}
      onLoadEnd={({ nativeEvent }) => ended(eventOf(nativeEvent), props.onLoadEnd)}
      onError={({ nativeEvent }) => props.onError?.(eventOf(nativeEvent))}
      onHttpError={({ nativeEvent }) => props.onHttpError?.(eventOf(nativeEvent))}
      onContentProcessDidTerminate={({ nativeEvent }) => props.onTerminated?.(eventOf(nativeEvent))}
      onRenderProcessGone={() => props.onTerminated?.({ url: source.uri, canGoBack: false })}
      onNavigationStateChange={(event) => props.onNavigationState?.(eventOf(event))}
      // Without a listener pages have no `ReactNativeWebView`.
      onMessage={({ nativeEvent: { data, url, canGoBack } }) => onMessage?.({ data, url, canGoBack })}
    />
  );
}
