// For browsers: the phone's document viewer.
import { StyleSheet, View } from "react-native";
import { ScaledText } from "../accessibility/ScaledText";
import { FONT_CAP, fonts } from "./dialogStyles";
import { FullPage } from "./FullPage";
import { systemText } from "./systemText";

interface DocumentPanelProps {
  title: string;
  /**
   * Used directly as the source of the picture or frame, and as the target of the download link,
   * so it must stay valid while the panel is open.
   */
  address: string;
  isPicture: boolean;
  onClose(): void;
}

/**
 * `minHeight: 0` lets the picture or frame shrink to the space below the title bar; flex items
 * otherwise don't get smaller than their content. `as const` keeps "contain" a literal type, which
 * the `style` prop requires.
 */
const fill = { flex: 1, width: "100%", minHeight: 0, border: 0, objectFit: "contain" } as const;

/**
 * Pictures come first because they don't need the PDF viewer. Other documents go into a frame if
 * the browser can show PDFs inline, and otherwise become a download link with the title as the
 * suggested file name.
 */
function Content({ title, address, isPicture }: Omit<DocumentPanelProps, "onClose">) {
  if (isPicture) return <img src={address} alt={title} style={fill} />;
  if (navigator.pdfViewerEnabled) return <iframe src={address} title={title} style={fill} />;
  return (
    <View style={styles.missing}>
      <ScaledText maxFontSizeMultiplier={FONT_CAP} style={[fonts.regular, styles.text]}>
        {systemText("This browser can't show documents.")}
      </ScaledText>
      <a href={address} download={title}>
        <ScaledText maxFontSizeMultiplier={FONT_CAP} style={[fonts.strong, styles.text]}>
          {systemText("Download it")}
        </ScaledText>
      </a>
    </View>
  );
}

/**
 * Inside this function, `document` is the rest of the props and hides the browser's global of the
 * same name.
 */
export const DocumentPanel = ({ onClose, ...document }: DocumentPanelProps) => (
  <FullPage title={document.title} close={systemText("Close")} onClose={onClose}>
    <Content {...document} />
  </FullPage>
);

const styles = StyleSheet.create({
  missing: { flex: 1, alignItems: "center", justifyContent: "center", gap: 12, padding: 24 },
  text: { fontSize: 16, lineHeight: 22, textAlign: "center" },
});
