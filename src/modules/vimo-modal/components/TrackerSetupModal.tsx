import { useState } from "react";
import { ScrollView, View } from "react-native";
import { useSelector } from "react-redux";
import { getLanguage } from "@/framework/system/getLanguage";
import { type MultiLanguageText, resolveMultiLangStringByLang } from "@/net/multiLanguage";
import { hiddenFromReadersProps } from "@/platform/accessibility/DialogView";
import { AssetPicture } from "@/src/components/AssetPicture";
import { isTrue } from "@/src/shared/messages/modals/modalTexts";
import { readTrackerSetup, type TrackerSetupButton } from "@/src/shared/messages/modals/trackerSetup";
import { JovText } from "@/vimo-mobile-stylesheet/app/JovText";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { ModalButton } from "./ModalButton";
import { ModalCard } from "./ModalCard";
import { openModalLink, pressGrayArea } from "./presses";
import { type OverlayProps, useModal } from "./useModal";

/** Explains in a few steps how to set something up, in the customer's language. */
export function TrackerSetupModal(props: OverlayProps) {
  const close = useModal(props);
  const language = useSelector(getLanguage);
  const { texts, origin } = props;
  const [setup] = useState(() => readTrackerSetup(texts.config));
  if (!setup) return null;

  const inLanguage = (text: MultiLanguageText) => resolveMultiLangStringByLang(text, language);
  const { titleImage, items, buttons } = setup;
  const [title, subtitle] = [inLanguage(setup.title), inLanguage(setup.subtitle)];
  const press = ({ deepLink, closeModal }: TrackerSetupButton) => {
    if (deepLink) openModalLink(deepLink, origin, { journeyName: texts.journeyName ?? "" });
    if (closeModal) close();
  };
  return (
    <ModalCard texts={texts} title={title} onPressGrayArea={() => pressGrayArea(texts, close)}>
      <ScrollView style={styles.scroll} alwaysBounceVertical={false}>
        {titleImage ? <AssetPicture name={titleImage} style={styles.titleImage} /> : null}
        {title ? (
          <JovText {...hiddenFromReadersProps} style={styles.title}>
            {title}
          </JovText>
        ) : null}
        {subtitle ? <JovText style={styles.subtitle}>{subtitle}</JovText> : null}
        {items.length > 0 && (
          <View style={styles.items}>
            {items.map(({ id, image, desc }) => (
              <View key={id} style={styles.item}>
                {image ? <AssetPicture name={image} style={styles.icon} /> : null}
                <JovText style={styles.description}>{inLanguage(desc)}</JovText>
              </View>
            ))}
          </View>
        )}
      </ScrollView>
      {buttons.length > 0 && (
        <View style={styles.buttons}>
          {buttons.map((button) => (
            <ModalButton
              key={button.id}
              label={inLanguage(button.text)}
              isPrimary={button.isPrimary}
              gaEnabled={isTrue(texts.gaEnabled)}
              gaText={button.gaText}
              onPress={() => press(button)}
            />
          ))}
        </View>
      )}
    </ModalCard>
  );
}

const styles = StyleSheet.create({
  scroll: { flexGrow: 0, flexShrink: 1 },
  titleImage: { alignSelf: "center", width: 64, height: 64, marginBottom: 16 },
  title: { color: "$textColor", fontSize: 20, fontWeight: "600", textAlign: "center" },
  subtitle: { marginTop: 8, color: "$textColor", lineHeight: 24, textAlign: "center" },
  items: {
    marginTop: 20,
    paddingVertical: 16,
    gap: 16,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: "$borderColor",
  },
  item: { flexDirection: "row", alignItems: "center" },
  icon: { width: 40, height: 40, marginRight: 16 },
  description: { flex: 1, color: "$textColor", lineHeight: 22 },
  buttons: { marginTop: 20, gap: 12 },
});
