// The part below the header: a description that can be expanded, downloads, services, and a remark with a link.
import { useState } from "react";
import { View } from "react-native";
import { AssetPicture } from "@/src/components/AssetPicture";
import type { PrivilegesServiceCard } from "@/src/shared/offers/privilegesTypes";
import { assetsMapping } from "@/src/utils/assets/assetsMapping";
import { JovAdvText, JovText } from "@/vimo-mobile-stylesheet/app/JovText";
import { JovTouchableOpacity } from "@/vimo-mobile-stylesheet/app/jovTouchables";
import { maxFontSizeMultiplier, StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { VimoIcon } from "@/vimo-mobile-stylesheet/VimoIcon";
import { VimoText } from "@/vimo-mobile-stylesheet/VimoText";
import * as read from "../../privilegesSelectors";
import { BlockTitle } from "./BlockTitle";
import { blockStyles } from "./blockStyles";
import type { DetailsPage } from "./page";

interface Props {
  page: DetailsPage;
}

/** In characters. Longer descriptions are cut off until the customer expands them. */
const SHORT = 250;

/**
 * Texts of up to 250 characters appear whole and without a button. With 251, the first 250 are
 * shown, followed by " ..." and the button. The cut counts characters only, so it may fall inside
 * a word.
 */
export function Description({ page: { source } }: Props) {
  // Has to come before the early returns, since hooks must run in every render. The text starts
  // cut off each time the component is mounted.
  const [showAllDescription, setShowAll] = useState(false);
  const description = read.getDescription(source);
  if (!description) return null;
  if (description.length <= SHORT) return <JovAdvText style={styles.description}>{description}</JovAdvText>;

  // The label names what a press will do and not the current state: an expanded text offers the
  // label for less. Analytics gets the same label, so expanding and collapsing can be told apart
  // there.
  const label = showAllDescription ? read.getLessBtnLabel(source) : read.getMoreBtnLabel(source);
  return (
    <JovText style={styles.description}>
      <JovAdvText style={blockStyles.text}>
        {showAllDescription ? `${description} ` : `${description.slice(0, SHORT)} ...`}
      </JovAdvText>
      <JovText style={blockStyles.link} gaEnabled gaText={label} onPress={() => setShowAll(!showAllDescription)}>
        {label}
      </JovText>
    </JovText>
  );
}

/**
 * The section as a whole decides whether anything appears. Its title, its items and their texts
 * may each be missing.
 */
export function TopDownloads({ page }: Props) {
  const { language } = page.source;
  const section = read.getTopDownloadSections(page.source);
  if (!section) return null;
  return (
    <View style={blockStyles.block}>
      <BlockTitle>{section.title?.[language]}</BlockTitle>
      <View style={styles.downloads}>
        {section.items?.map(({ buttonText, deepLink }) => {
          // Also the key of the button and its name in analytics, so the labels within a section
          // should differ.
          const label = buttonText?.[language] ?? "";
          return (
            <JovTouchableOpacity
              key={label}
              style={styles.download}
              gaEnabled
              gaText={label}
              onPress={() => page.open(deepLink)}
            >
              <VimoText name="Title_S/LooseContent/Left/Indigo" maxFontSizeMultiplier={maxFontSizeMultiplier}>
                {label}
              </VimoText>
            </JovTouchableOpacity>
          );
        })}
      </View>
    </View>
  );
}

/**
 * A card with an image on the left and texts on the right. Title, description and button are left
 * out one by one if they have no text in the page's language. Just the button reacts to a press,
 * not the whole card.
 */
function ServiceCard({ page, card }: Props & { card: PrivilegesServiceCard }) {
  const { language } = page.source;
  const title = card.title?.[language] ?? "";
  const desc = card.desc?.[language];
  const buttonText = card.buttonText?.[language];
  // iconKey wins over icon: the picture is drawn only if there is no key, so a card never shows
  // both. In analytics the button carries the card's title, as in "Dental - Book", because several
  // cards may have the same button text.
  return (
    <View style={[blockStyles.card, styles.card]}>
      {card.iconKey ? <VimoIcon iconKey={card.iconKey} width={72} height={72} /> : null}
      {!card.iconKey && card.icon ? <AssetPicture name={card.icon} style={styles.cardPicture} /> : null}
      <View style={styles.cardTexts}>
        {title ? <JovText style={blockStyles.subTitle}>{title}</JovText> : null}
        {desc ? <JovText style={blockStyles.text}>{desc}</JovText> : null}
        {buttonText ? (
          <JovTouchableOpacity
            style={styles.cardButton}
            gaEnabled
            gaText={`${title} - ${buttonText}`}
            onPress={() => page.open(card.deepLink)}
          >
            <JovText style={blockStyles.link}>{buttonText}</JovText>
            <AssetPicture name="/assets/images/blue-arrow-right.png" style={styles.arrow} />
          </JovTouchableOpacity>
        ) : null}
      </View>
    </View>
  );
}

/**
 * The title switches the whole block on: without it the cards do not appear either. The English
 * title serves as key, with the icon in its place if there is none, so keys stay the same in
 * another language.
 */
export function ServiceCards({ page }: Props) {
  const title = read.getServiceTitle(page.source);
  if (!title) return null;
  return (
    <View style={blockStyles.block}>
      <BlockTitle>{title}</BlockTitle>
      {read.getServiceCards(page.source).map((card) => (
        <ServiceCard key={card.title?.en ?? card.icon} page={page} card={card} />
      ))}
    </View>
  );
}

/**
 * A text with a wide button below it. An icon or a link alone is not enough to show the block: it
 * takes a title, a content or a button text.
 */
export function ButtonRemark({ page }: Props) {
  const { language } = page.source;
  // getButtonRemark must return an object even if nothing is configured, because the result is
  // taken apart at once.
  const { title, content, icon = "", btnText, deepLink } = read.getButtonRemark(page.source);
  const label = btnText?.[language] ?? "";
  if (!title && !content && !btnText) return null;
  // The icon on the left is drawn only if assetsMapping knows its name; otherwise the row starts
  // with the label. The arrow on the right does not depend on the configuration.
  return (
    <View style={blockStyles.block}>
      {title ? <BlockTitle>{title[language]}</BlockTitle> : null}
      {content ? <JovText style={blockStyles.text}>{content[language]}</JovText> : null}
      <JovTouchableOpacity
        style={[blockStyles.card, blockStyles.row]}
        gaEnabled
        gaText={label}
        onPress={() => page.open(deepLink)}
      >
        {assetsMapping.get(icon) ? <AssetPicture name={icon} style={styles.remarkIcon} /> : null}
        <JovText style={styles.remarkLabel}>{label}</JovText>
        <AssetPicture name="/assets/images/grey-arrow-right.png" style={styles.remarkIcon} />
      </JovTouchableOpacity>
    </View>
  );
}

/**
 * The flex: 1 in cardTexts and remarkLabel gives the text the width that the pictures leave over.
 * Long texts therefore wrap, and the arrow of the remark stays at the right edge.
 */
const styles = StyleSheet.create({
  description: { marginTop: 16, fontSize: 14, lineHeight: 21, color: "#333333" },
  /** Removes the space above and below the texts, which are smaller than their touch areas. */
  downloads: { marginVertical: -10 },
  download: { minHeight: 44, justifyContent: "center" },
  card: { flexDirection: "row", alignItems: "center" },
  cardPicture: { width: 96, height: 96 },
  cardTexts: { flex: 1, marginLeft: 16 },
  cardButton: { flexDirection: "row", alignItems: "center", alignSelf: "flex-end", paddingTop: 12 },
  arrow: { width: 16, height: 16, marginLeft: 4 },
  remarkIcon: { width: 24, height: 24 },
  remarkLabel: { flex: 1, marginHorizontal: 12, fontSize: 16, lineHeight: 22, color: "#333333" },
});
