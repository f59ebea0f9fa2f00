// The card of a service, with buttons that open links. A press on the card itself opens an explanation.
import { View } from "react-native";
import { useDispatch, useSelector } from "react-redux";
import { GOOGLE_ANALYTICS_EVENTS } from "@/framework/actionTypes";
import { getLanguage } from "@/framework/system/getLanguage";
import { deepLinkFormat } from "@/net/deepLinkFormat";
import { type MultiLanguageText, resolveMultiLangStringByLang } from "@/net/multiLanguage";
import { windowSize } from "@/platform/device/os";
import { AssetPicture } from "@/src/components/AssetPicture";
import type { OptionAction, OptionCard, OptionPopup } from "@/src/shared/offers/privilegesTypes";
import { openIfPossible } from "@/src/utils/openIfPossible";
import { JovText } from "@/vimo-mobile-stylesheet/app/JovText";
import { JovTouchableOpacity } from "@/vimo-mobile-stylesheet/app/jovTouchables";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { triggerDiseasePreventionPopup } from "../actions/popupActions";

const margin = 15;
const containerPadding = 16;
const ROW_WIDTH = 255;
/** Returns the margin left and right of a pair of cards. It's narrower on small phones, to leave room for the texts. */
export const getPairMargin = () => (windowSize().width < 375 ? containerPadding : 25);

interface Props {
  option: OptionCard;
  /** Opens when the card is pressed. Without it, a press does nothing. */
  popup?: OptionPopup;
  index: number;
  cards: readonly OptionCard[];
  /** True if the card is in a row that scrolls. */
  scrollView?: boolean;
  /** True if the card's buttons are side by side. */
  isOptionHorizontal?: boolean;
  sectionName: string;
  screendId: string;
}

/** Returns the card's size and margin. Two cards fill the screen's width, unless they are in a row that scrolls. */
function getContainerStyle({ index, cards, scrollView, isOptionHorizontal }: Props) {
  if (scrollView) {
    const isLast = index === cards.length - 1;
    const marginRight = isLast ? margin + containerPadding : margin;
    return { width: ROW_WIDTH, minHeight: isOptionHorizontal === true ? 254 : 221, marginRight };
  }
  const width = (windowSize().width - 2 * getPairMargin() - margin) / 2;
  return { width, minHeight: isOptionHorizontal === true ? 254 : 235, marginRight: index % 2 === 0 ? margin : 0 };
}

function ActionButton({ action, gaText, text }: { action: OptionAction; gaText: string; text: string }) {
  const language = useSelector(getLanguage);
  const onPressActionButton = () => openIfPossible(deepLinkFormat(action.deepLink, language), "app");
  return (
    <View style={styles.button}>
      {action.icon ? <AssetPicture name={action.icon} style={styles.buttonIcon} /> : null}
      <JovText style={styles.buttonText} gaEnabled gaText={gaText} onPress={onPressActionButton}>
        {text}
      </JovText>
    </View>
  );
}

export function DiseasePreventionCard(props: Props) {
  const { option, popup, sectionName, screendId, isOptionHorizontal } = props;
  const dispatch = useDispatch();
  const language = useSelector(getLanguage);
  const text = (value?: MultiLanguageText) => resolveMultiLangStringByLang(value, language);
  const title = text(option.title);
  const icon = text(option.icon);

  const style = [styles.card, getContainerStyle(props)];
  const content = (
    <>
      {icon ? <AssetPicture name={icon} style={styles.icon} /> : null}
      <JovText style={styles.title}>{title}</JovText>
      <JovText style={styles.description}>{text(option.desc)}</JovText>
      <View style={[styles.buttons, isOptionHorizontal === true && styles.buttonRow]}>
        {[option.action1, option.action2].map((action) => {
          const label = text(action?.btnText);
          const gaText = `${sectionName} - ${title} - ${label}`;
          return action && label ? <ActionButton key={label} action={action} text={label} gaText={gaText} /> : null;
        })}
      </View>
    </>
  );
  // Not a disabled touchable: screen readers would treat the buttons in it as disabled, too.
  if (!popup) return <View style={style}>{content}</View>;

  const displayPopupHandler = () => {
    const eventCategory = "Critical Illness Value-Adde-Services";
    const payload = { event: "trackEvent", eventCategory, eventAction: title, eventLabel: screendId };
    dispatch({ type: GOOGLE_ANALYTICS_EVENTS, payload });
    dispatch(triggerDiseasePreventionPopup(popup));
  };
  return (
    <JovTouchableOpacity style={style} gaEnabled gaText={title} onPress={displayPopupHandler}>
      {content}
    </JovTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  card: {
    marginBottom: margin,
    padding: margin,
    paddingLeft: 20,
    borderRadius: 4,
    backgroundColor: "$white",
    shadowColor: "#000000",
    shadowOpacity: 0.12,
    shadowRadius: 6,
    shadowOffset: { width: 0, height: 2 },
    elevation: 3,
  },
  icon: { width: 60, height: 60 },
  title: { marginTop: 8, fontSize: 16, lineHeight: 21, fontWeight: "600", color: "#333333" },
  description: { marginTop: 4, fontSize: 14, lineHeight: 19, color: "#999999" },
  buttons: { flexGrow: 1, justifyContent: "flex-end", paddingTop: 8 },
  buttonRow: { flexDirection: "row", justifyContent: "flex-start", alignItems: "flex-end", gap: 16 },
  button: { flexDirection: "row", alignItems: "center", paddingTop: 4 },
  buttonIcon: { width: 16, height: 16, marginRight: 4 },
  buttonText: {
    flexShrink: 1,
    // Short labels such as "Call" need a larger area for touches. It takes no room in the card.
    margin: -4,
    padding: 4,
    fontSize: 14,
    lineHeight: 20,
    fontWeight: "600",
    color: "$vimoAppColor",
  },
});
