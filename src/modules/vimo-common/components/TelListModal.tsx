// The list of hotlines, over any screen. A press on a number calls it, and the list stays open.
import { ScrollView, View } from "react-native";
import { deepLinkFormat } from "@/net/deepLinkFormat";
import { formatPhoneNumber } from "@/net/phones";
import { windowSize } from "@/platform/device/os";
import { type Origin, openUrl } from "@/platform/links/links";
import { JovText } from "@/vimo-mobile-stylesheet/app/JovText";
import { JovTouchableOpacity } from "@/vimo-mobile-stylesheet/app/jovTouchables";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { definition, TEL_LIST_MODAL_ID } from "../definition";
import type { ShownPhone, TelListModalProps } from "../disclaimerProps";
import { reportCall, reportClosedOverlay } from "../reports";
import { OverlayCard } from "./OverlayCard";

/**
 * This module's own name, used as the host of the link in `call`. `init` registers the handler for
 * that link under the same name.
 */
const { moduleName } = definition;

interface Props extends TelListModalProps {
  /** The origin of the links that the list opens. */
  origin: Origin;
}

/**
 * Reports the press, then opens the module's own "/make-call" link instead of dialling here. The
 * handler of that link makes the number diallable: "(852) 2519 0000" becomes "tel:+85225190000".
 */
function call({ label, value }: ShownPhone, origin: Origin): void {
  reportCall(label, value);
  // The number goes in as it was configured. The result of `formatPhoneNumber` is only for
  // display.
  const query = { moduleName, contactNumber: value };
  openUrl(deepLinkFormat({ host: moduleName, pathname: "/make-call", query }), origin);
}

/**
 * The card is at most 160 lower than the window, so a window of 800 allows 640, and the numbers
 * scroll inside it. The key of a row joins label and number, so two rows may share a label as long
 * as their numbers differ. Notes and the booking button are left out where the props have none;
 * `getShownPhones` has already turned empty texts into undefined.
 */
export function TelListModal(props: Props) {
  // The `moduleName` in the props is the feature that opened the list. It is renamed so that it
  // doesn't hide the constant above, which is this module's name.
  const { title, subTitle, bodyContent, okButton, bookOnlineButton, moduleTitle, moduleName: opener, origin } = props;
  // With the title "Claims", the opener "life" and the default label, the text is "Claims - life -
  // pop up - Close". If the link brought no title or name, these parts are empty, but the dashes
  // stay.
  const report = () =>
    reportClosedOverlay(`${moduleTitle} - ${opener} - pop up - ${okButton.label}`, "vimo-common/telList");
  return (
    <OverlayCard
      id={TEL_LIST_MODAL_ID}
      title={title}
      subTitle={subTitle}
      closeLabel={okButton.label}
      onClosed={report}
      style={{ maxHeight: windowSize().height - 160 }}
      buttonStyle={styles.okButton}
    >
      <ScrollView style={styles.list} contentContainerStyle={styles.phones}>
        {bodyContent.map((phone) => (
          <View key={`${phone.label} ${phone.value}`} style={styles.phone}>
            <JovText style={styles.label}>{phone.label}</JovText>
            <JovTouchableOpacity
              gaEnabled
              gaText={phone.value}
              onPress={() => call(phone, origin)}
              style={styles.number}
            >
              <JovText style={styles.numberText}>{formatPhoneNumber(phone.value)}</JovText>
            </JovTouchableOpacity>
            {phone.notes ? <JovText style={styles.notes}>{phone.notes}</JovText> : null}
            {phone.link ? <BookButton label={bookOnlineButton.label} link={phone.link} origin={origin} /> : null}
          </View>
        ))}
      </ScrollView>
    </OverlayCard>
  );
}

/**
 * Opens the configured link directly, with the list's origin, while a number first goes through
 * "/make-call".
 */
const BookButton = ({ label, link, origin }: { label: string; link: string; origin: Origin }) => (
  <JovTouchableOpacity gaEnabled gaText={label} onPress={() => openUrl(link, origin)} style={styles.book}>
    <JovText style={styles.bookLabel}>{label.toUpperCase()}</JovText>
  </JovTouchableOpacity>
);

/**
 * `flexShrink` on the list lets it give way to the card's header and footer when the height limit
 * is reached. Without it, the list would keep its full height and push the close button out of the
 * card.
 */
const styles = StyleSheet.create({
  list: { flexShrink: 1 },
  phones: { gap: 20, padding: 20, paddingBottom: 32 },
  phone: { alignItems: "flex-start" },
  label: { color: "$textColor", fontWeight: "600", lineHeight: 23 },
  number: { minHeight: 44, justifyContent: "center" },
  numberText: { color: "$vimoAppColor", fontSize: "$fontSizeBodyText3", lineHeight: 25 },
  notes: { fontSize: "$fontSizeBodyText1", lineHeight: 20, color: "#4c4c4c" },
  book: {
    minHeight: 36,
    justifyContent: "center",
    marginTop: 10,
    paddingVertical: 6,
    paddingHorizontal: 18,
    borderRadius: 18,
    backgroundColor: "$vimoAppColor",
  },
  bookLabel: { color: "$white", fontSize: "$fontSizeBodyText1", fontWeight: "600", lineHeight: 20 },
  okButton: { alignSelf: "stretch" },
});
