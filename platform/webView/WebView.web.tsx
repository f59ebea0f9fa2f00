// Browser: the web view is a frame. Its pages come from the sandbox, which adds a script that asks the app about loads
// and reports events (sandbox/pages/frame.js). Pages of other origins are shown, too, but the app can't ask them
// anything, run scripts in them or receive their messages.
import { useEffect, useId, useImperativeHandle, useState } from "react";
import { StyleSheet, View } from "react-native";
import { FramedPage } from "./framedPage";
import type { WebViewProps } from "./WebView";

const frameStyle = { border: 0, display: "block", width: "100%", height: "100%" } as const;

export function WebView(props: WebViewProps) {
  const { ref, source, scrollEnabled = true, style, renderError } = props;
  const name = useId();
  const [isFailed, setFailed] = useState(false);
  const [page] = useState(() => new FramedPage(setFailed));
  page.props = props;

  useImperativeHandle(ref, () => page, [page]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: an equal source isn't loaded again
  useEffect(() => page.open(source), [JSON.stringify(source)]);
  useEffect(() => page.applyScrolling(scrollEnabled), [page, scrollEnabled]);

  return (
    <View style={[styles.view, style]}>
      <iframe
        ref={page.attach}
        name={name}
        title="Web page"
        style={frameStyle}
        allow="fullscreen; geolocation; autoplay"
      />
      {isFailed && renderError && <View style={styles.error}>{renderError()}</View>}
    </View>
  );
}

const styles = StyleSheet.create({
  view: { flex: 1, overflow: "hidden" },
  error: { ...StyleSheet.absoluteFill, backgroundColor: "white" },
});
