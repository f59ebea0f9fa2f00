/*
 * Draws one offer as a pressable card, with texts and picture in the upper part and date and call
 * to action in the lower. The arrangement is written once and has five slots. Either `contentOf`
 * fills them from the props, or the constant `bars` fills them with grey placeholders. The
 * `loading` prop alone decides between the two, so the offer's fields aren't read while it's true.
 */
import { memo, type ReactNode } from "react";
import { type GestureResponderEvent, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { CacheImage } from "./CacheImage";
import { Bar } from "./inner/Bar";
import { besidePictureStyle } from "./inner/besidePictureStyle";
import { CardFrame } from "./inner/CardFrame";
import { lineLimit } from "./inner/lineLimit";
import { OfferRemark } from "./inner/OfferRemark";
import type { OfferContent } from "./PromoCard";
import { VimoTestId } from "./VimoTestId";
import { VimoText } from "./VimoText";

export interface PromoCardCompactProps extends OfferContent {
  dateTime?: string;
  /** Shows grey bars instead of the offer. */
  loading?: boolean;
  /** The end of the test id. */
  testIdKey?: string;
  style?: StyleProp<ViewStyle>;
  onPress?: (event: GestureResponderEvent) => void;
}

interface CardParts {
  title: ReactNode;
  description: ReactNode;
  picture: ReactNode;
  date: ReactNode;
  action: ReactNode;
}

/**
 * Built once, when the module loads. It can't use `styles`, which is declared further down and has
 * no value yet at that moment. The picture's bar therefore repeats the 135 by 76 points of
 * `styles.picture`; change both together, or the layout shifts when the offer arrives.
 */
const bars: CardParts = {
  title: <Bar height={12} />,
  description: (
    <View style={{ gap: 4 }}>
      <Bar />
      <Bar />
    </View>
  ),
  picture: <Bar width={135} height={76} />,
  date: (
    <View style={{ gap: 4 }}>
      <Bar width="50%" />
      <Bar width="50%" />
    </View>
  ),
  action: (
    <View style={{ gap: 4, alignItems: "flex-end", alignSelf: "stretch" }}>
      <Bar width="80%" />
      <Bar width="50%" />
    </View>
  ),
};

/**
 * Skipped while loading, so it must not call hooks: React needs the same hooks at each render.
 */
function contentOf(props: PromoCardCompactProps): CardParts {
  const { title, description, src, dateTime, language, remarkText, remarkIconKey, ctaLabelText } = props;
  // Drops missing parts before joining. "Today" and "English" give "Today | English", "English"
  // alone gives "English", and with neither the string is empty, so the date's slot becomes null.
  const date = [dateTime, language].filter(Boolean).join(" | ");
  return {
    title: (
      <VimoText name="Remarks-L/Left/MineShaft" numberOfLines={lineLimit(2)}>
        {title}
      </VimoText>
    ),
    description: description ? (
      <VimoText name="Title_S/ComplexContent/Left/MineShaft" numberOfLines={lineLimit(3)}>
        {description}
      </VimoText>
    ) : null,
    picture: src?.uri ? <CacheImage source={src} style={styles.picture} /> : null,
    date: date ? <VimoText name="Remarks-L/Left/RemarksColor">{date}</VimoText> : null,
    action: (
      <>
        <OfferRemark text={remarkText} iconKey={remarkIconKey} name="Remarks-L/Right/Sienna" style={styles.remark} />
        {ctaLabelText ? <VimoText name="Title_S/ComplexContent/Right/Indigo">{ctaLabelText}</VimoText> : null}
      </>
    ),
  };
}

/** An offer card for lists. */
export const PromoCardCompact = memo(function PromoCardCompact(props: PromoCardCompactProps) {
  // Without its default, a missing `testIdKey` would put "undefined" at the end of the test id.
  const { loading = false, testIdKey = "", style, onPress } = props;
  const { title, description, picture, date, action } = loading ? bars : contentOf(props);
  return (
    <CardFrame
      testID={`${VimoTestId.BUTTON_PROMO_CARD}${testIdKey}`}
      radius={16}
      onPress={onPress}
      isGuarded
      isLoading={loading}
      style={[styles.card, style]}
      bodyStyle={styles.body}
    >
      <View style={styles.upper}>
        <View style={[styles.texts, besidePictureStyle()]}>
          {title}
          {description}
        </View>
        {picture}
      </View>
      <View style={styles.lower}>
        <View style={styles.date}>{date}</View>
        <View style={styles.action}>{action}</View>
      </View>
    </CardFrame>
  );
});

/**
 * The action is capped at the picture's width. In a lower part 328 points wide, each half would
 * get 164, but the action stops at 135 and the date takes the other 193.
 */
const styles = StyleSheet.create({
  card: { width: "100%" },
  body: { justifyContent: "space-between", gap: 8, paddingHorizontal: 16, paddingVertical: 8 },
  upper: { flexDirection: "row", flexWrap: "wrap", columnGap: 16, rowGap: 8 },
  texts: { gap: 6 },
  picture: { width: 135, height: 76 },
  lower: { flexDirection: "row", alignItems: "flex-end" },
  date: { flex: 1 },
  action: { flex: 1, maxWidth: 135, alignItems: "flex-end" },
  remark: { marginBottom: 4 },
});
