// Shows the terms of a service, over any screen.
import { ScrollView } from "react-native";
import { ScreenIdStack } from "@/framework/navigation/screenIdStack";
import { HtmlView } from "@/platform/webView/HtmlView";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { TNC_MODAL_ID } from "../definition";
import type { TncModalProps } from "../disclaimerProps";
import { reportClosedOverlay } from "../reports";
import { messagePage } from "./messagePage";
import { OverlayCard } from "./OverlayCard";

/**
 * The message is "" if it isn't configured in the customer's language. The card then shows its
 * title and button without loading a page.
 */
export function TncModal({ title, message, closeButton: { label }, disclaimer }: TncModalProps) {
  // The entry's id fills both leading places: "terms" gives "terms - terms - pop up - Close". The
  // screen's id is read when the card closes, not when it opens.
  const report = () =>
    reportClosedOverlay(`${disclaimer} - ${disclaimer} - pop up - ${label}`, ScreenIdStack.getCurrentScreenId());
  return (
    <OverlayCard id={TNC_MODAL_ID} title={title} closeLabel={label} onClosed={report} style={styles.card}>
      <ScrollView style={styles.text} contentContainerStyle={styles.content}>
        {message ? <HtmlView html={messagePage(message)} /> : null}
      </ScrollView>
    </OverlayCard>
  );
}

/**
 * The card has to grow, because `text` with `flex: 1` takes its height from the card and not from
 * its content.
 */
const styles = StyleSheet.create({
  card: { flexGrow: 1 },
  text: { flex: 1 },
  content: { paddingTop: 16, paddingHorizontal: 20 },
});
