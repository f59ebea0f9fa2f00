import type { ReactNode } from "react";
import { View } from "react-native";
import { useSelector } from "react-redux";
import type { RootState } from "@/framework/state";
import { getLatestScreenIdStackItem } from "@/framework/system/navigationSelectors";
import { t } from "@/framework/texts";
import { ErrorBoundary } from "@/framework/wrappers/ErrorBoundary";
import type { PromoLists } from "@/src/shared/offers/usePromoLists";
import { HOME_SCREEN_ID } from "@/src/utils/homeScreenId";
import { maxFontSizeMultiplier, StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { VimoText } from "@/vimo-mobile-stylesheet/VimoText";
import { Articles } from "./Articles";
import { Promotions } from "./Promotions";

/** Stays true while a pop-up covers the home screen, so the cards keep turning. */
const isHomeInView = (state: RootState) => getLatestScreenIdStackItem(state) === HOME_SCREEN_ID;

interface SectionProps {
  name: string;
  title: string;
  /** The text style of the title. */
  look: string;
  children: ReactNode;
}

/** Catches errors of its content, which editors write. If one section fails, the other must still show. */
const Section = ({ name, title, look, children }: SectionProps) => (
  <ErrorBoundary name={name}>
    <View style={styles.section}>
      {/* Limits the font scaling: the cards below have the same limit, and the chat button is beside the title. */}
      <VimoText role="heading" name={look} maxFontSizeMultiplier={maxFontSizeMultiplier} wrapperStyle={styles.title}>
        {title}
      </VimoText>
      {children}
    </View>
  </ErrorBoundary>
);

export function SheetContent({ lists }: { lists: PromoLists }) {
  const autoplay = useSelector(isHomeInView);
  return (
    <View style={styles.content}>
      <Section
        name="The home screen's promotions"
        title={t("UI_LATEST_PROMOTIONS_TITLE")}
        look="SmallModuleTitle/ComplexContent/Left/White"
      >
        <Promotions lists={lists} autoplay={autoplay} />
      </Section>
      <Section
        name="The home screen's articles"
        title={t("UI_ARTICLE_BLOGS_TITLE")}
        look="Title_L/ComplexContent/Left/White"
      >
        <Articles cmsProfile={lists.cmsProfile} autoplay={autoplay} />
      </Section>
    </View>
  );
}

const styles = StyleSheet.create({
  // Leaves room for the chat button, which covers the end.
  content: { gap: 32, paddingBottom: 104 },
  section: { gap: 16 },
  title: { paddingHorizontal: 16 },
});
