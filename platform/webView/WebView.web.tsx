// The web view is a frame. Its pages come from the sandbox, which puts a script into them that asks and reports here
// (sandbox/pages/frame.js). Pages of other origins show, but can't be asked about, scripted or heard.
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
