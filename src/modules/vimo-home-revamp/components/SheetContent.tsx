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

/** A pop-up over the screen doesn't stop the rows. */
const isHomeInView = (state: RootState) => getLatestScreenIdStackItem(state) === HOME_SCREEN_ID;

interface SectionProps {
  name: string;
  title: string;
  /** Of the title. */
  look: string;
  children: ReactNode;
}

/** Editors write both. What they break costs its own section. */
const Section = ({ name, title, look, children }: SectionProps) => (
  <ErrorBoundary name={name}>
    <View style={styles.section}>
      {/* The cards below it don't grow any further, and the chat's button lies beside it. */}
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
  // The chat's button lies over the end.
  content: { gap: 32, paddingBottom: 104 },
  section: { gap: 16 },
  title: { paddingHorizontal: 16 },
});
