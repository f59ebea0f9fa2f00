// The page itself, with what stands in its place while it loads and when it can't.
import type { Ref } from "react";
import { View } from "react-native";
import { renewLastAccess } from "@/framework/system/idleTime";
import { t } from "@/framework/texts";
import { type WebSource, WebView, type WebViewHandle, type WebViewProps } from "@/platform/WebView";
import { LoadingView } from "@/src/components/LoadingView";
import { NetworkErrorView } from "@/src/components/NetworkErrorView";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import "../texts";

interface Props {
  ref: Ref<WebViewHandle>;
  source: WebSource | undefined;
  isLoading: boolean;
  userAgent: string;
  scrollEnabled: boolean;
  events: Partial<WebViewProps>;
  onReload(): void;
}

export function PageView({ source, isLoading, events, onReload, ...page }: Props) {
  const renderError = () => <NetworkErrorView buttonText={t("UI_RELOAD_BUTTON")} onReload={onReload} />;
  return (
    <View style={styles.page}>
      {isLoading && <LoadingView />}
      {source ? (
        <WebView
          {...page}
          {...events}
          onTouch={renewLastAccess}
          source={source}
          style={styles.webView}
          renderError={renderError}
        />
      ) : (
        renderError()
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  // Fully opaque, some Android phones draw pages wrongly or crash.
  webView: { flex: 1, opacity: 0.99 },
});
