// An introduction: illustrated pages, and up to two buttons that open links.
import { useState } from "react";
import { ScrollView, View } from "react-native";
import { useSafeAreaFrame, useSafeAreaInsets } from "react-native-safe-area-context";
import { useSelector } from "react-redux";
import { emptyList } from "@/framework/empty";
import { dismissAllModals } from "@/framework/navigation/navigationService";
import { store } from "@/framework/store/storeIndex";
import { getLanguage } from "@/framework/system/getLanguage";
import { t } from "@/framework/texts";
import { deepLinkFormat } from "@/net/deepLinkFormat";
import { useScreenReader } from "@/platform/accessibility/accessibilitySettings";
import { useAnnouncement } from "@/platform/accessibility/useAnnouncement";
import { SnapList } from "@/platform/input/SnapList";
import { canOpenUrl } from "@/platform/links/links";
import { markHandled } from "@/platform/markHandled";
import { frontScreenId } from "@/platform/navigation/navigation";
import { openSensitiveDeeplink } from "@/src/shared/links/actions/deepLinkActions";
import type { IntroModalConfig, IntroSection } from "@/src/shared/tracker/types";
import { JovText } from "@/vimo-mobile-stylesheet/app/JovText";
import { JovTouchableOpacity } from "@/vimo-mobile-stylesheet/app/jovTouchables";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { CarouselIndicator } from "@/vimo-mobile-stylesheet/CarouselIndicator";
import { ImageTitleContent } from "./ImageTitleContent";
import { PillButton } from "./PillButton";
import "@/framework/buttonTexts";

/** Closes all modals first, so that the link opens from the screen behind them. */
async function openDeeplink(link: IntroModalConfig["buttonOneDeeplink"]): Promise<void> {
  const url = deepLinkFormat(link);
  if (!url || !(await canOpenUrl(url))) return;
  await dismissAllModals();
  store.dispatch(openSensitiveDeeplink(frontScreenId(), url));
}

interface PagerProps {
  sections: readonly IntroSection[];
  shown: number;
  onTurn(index: number): void;
}

function Pager({ sections, shown, onTurn }: PagerProps) {
  const { width } = useSafeAreaFrame();
  const hasReader = useScreenReader();
  return (
    <SnapList horizontal isPaged pitch={width} onRest={onTurn} style={styles.pager}>
      {sections.map((section, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the pages keep their order
        <View key={index} aria-hidden={!hasReader && index !== shown}>
          <ImageTitleContent {...section} />
        </View>
      ))}
    </SnapList>
  );
}

function Buttons({ buttonOneText, buttonOneDeeplink, buttonTwoText, buttonTwoDeeplink }: IntroModalConfig) {
  const language = useSelector(getLanguage);
  return (
    <View style={styles.buttons}>
      {buttonOneText && (
        <PillButton
          label={buttonOneText[language] ?? ""}
          onPress={() => markHandled(openDeeplink(buttonOneDeeplink))}
        />
      )}
      {buttonTwoText && (
        <PillButton
          isOutlined
          label={buttonTwoText[language] ?? ""}
          onPress={() => markHandled(openDeeplink(buttonTwoDeeplink))}
        />
      )}
    </View>
  );
}

export function ImageActionsModal({ onClose, ...introduction }: IntroModalConfig & { onClose(): void }) {
  const { top, bottom } = useSafeAreaInsets();
  const [shown, setShown] = useState(0);
  // Screen reader users get all pages, and the buttons from the start.
  const hasReader = useScreenReader();
  const { sections = emptyList } = introduction;
  const [first] = sections;
  // Announces the title, since the introduction may open by itself, and screen readers begin with "Close".
  useAnnouncement(first?.title?.[useSelector(getLanguage)] ?? "");
  const isSingle = sections.length === 1;
  const isPaged = sections.length > 1;
  return (
    <View style={[styles.page, { paddingTop: top }]}>
      <JovTouchableOpacity gaEnabled gaText={t("UI_CLOSE")} onPress={onClose} style={styles.close}>
        <JovText style={styles.closeText}>{t("UI_CLOSE")}</JovText>
      </JovTouchableOpacity>
      <ScrollView bounces={false} overScrollMode="never" style={styles.content}>
        {isSingle && <ImageTitleContent {...first} />}
        {isPaged && <Pager sections={sections} shown={shown} onTurn={setShown} />}
      </ScrollView>
      <View style={[styles.foot, { paddingBottom: bottom + 16 }]}>
        {(hasReader || isSingle || shown === 1) && <Buttons {...introduction} />}
        {isPaged && <CarouselIndicator horizontal total={sections.length} currentIndex={shown} />}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: "$white" },
  close: { alignSelf: "flex-end", justifyContent: "center", minHeight: 44, paddingHorizontal: 16 },
  closeText: { color: "$vimoAppColor", fontWeight: "600", lineHeight: 22 },
  content: { flex: 1 },
  pager: { flexGrow: 0, flexShrink: 0 },
  foot: { gap: 16, paddingTop: 16, paddingHorizontal: 24 },
  buttons: { gap: 8, alignItems: "center" },
});
