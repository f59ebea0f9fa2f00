// The picture, texts and buttons that the action modal and the full-screen modal have in common.
import { Image, ScrollView, View } from "react-native";
import { hiddenFromReadersProps } from "@/platform/accessibility/DialogView";
import { isTrue } from "@/src/shared/messages/modals/modalTexts";
import { assetsMapping } from "@/src/utils/assets/assetsMapping";
import { JovText } from "@/vimo-mobile-stylesheet/app/JovText";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import type { MessageContent } from "../messageContent";
import { readMessage } from "../messageContent";
import { ModalButton } from "./ModalButton";
import { pressButton } from "./presses";
import type { OverlayProps } from "./useModal";

function Picture({ name, width, height }: MessageContent["picture"]) {
  const picture = assetsMapping.get(name);
  return picture ? <Image source={picture} resizeMode="contain" style={[styles.picture, { width, height }]} /> : null;
}

const Bullets = ({ rows }: { rows: MessageContent["bullets"] }) =>
  rows.map(([sign, text], index) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: the rows never change
    <View key={index} accessible style={styles.bullet}>
      <JovText style={styles.text}>{sign}</JovText>
      <JovText style={[styles.text, styles.bulletText]}>{text}</JovText>
    </View>
  ));

export function MessageColumn({ overlay, close }: { overlay: OverlayProps; close(): void }) {
  const { texts, origin, blueButtonClicked, whiteButtonClicked } = overlay;
  const { picture, title, subtitle, bullets, blueButton, whiteButton, whiteButtonBorderColor } = readMessage(texts);
  const gaEnabled = isTrue(texts.gaEnabled);
  const buttons = [
    blueButton && { button: blueButton, isPrimary: true, addsJourneyName: true, onPress: blueButtonClicked },
    whiteButton && { button: whiteButton, isPrimary: false, onPress: whiteButtonClicked },
  ].filter((button) => button !== undefined);

  return (
    <>
      {/* Only this part scrolls, so that the buttons stay visible below a long text. */}
      <ScrollView style={styles.scroll} alwaysBounceVertical={false}>
        <Picture {...picture} />
        {title.text ? (
          <JovText {...hiddenFromReadersProps} style={[styles.title, title.style]}>
            {title.text}
          </JovText>
        ) : null}
        {subtitle.text ? <JovText style={[styles.text, subtitle.style]}>{subtitle.text}</JovText> : null}
        {bullets.length > 0 && (
          <View style={styles.bullets}>
            <Bullets rows={bullets} />
          </View>
        )}
      </ScrollView>
      {buttons.length > 0 && (
        <View style={styles.buttons}>
          {buttons.map(({ button, isPrimary, ...press }) => (
            <ModalButton
              key={String(isPrimary)}
              label={button.text}
              isPrimary={isPrimary}
              borderColor={whiteButtonBorderColor}
              gaEnabled={gaEnabled}
              gaText={button.gaText}
              onPress={() => {
                pressButton({ texts, origin, button, ...press });
                close();
              }}
            />
          ))}
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  scroll: { flexGrow: 0, flexShrink: 1 },
  picture: { alignSelf: "center", maxWidth: "100%", marginBottom: 16 },
  title: { minHeight: 24, color: "$textColor", fontSize: 20, fontWeight: "600" },
  text: { color: "$textColor", lineHeight: 24 },
  bullets: { marginTop: 16, gap: 8 },
  bullet: { flexDirection: "row" },
  bulletText: { flex: 1 },
  buttons: { marginTop: 24, gap: 12 },
});
