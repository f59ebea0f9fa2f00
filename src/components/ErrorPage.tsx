// The page for errors that the customer hasn't caused: a picture, what happened, and what to do now.
import type { ReactNode } from "react";
import { Image, Pressable, ScrollView, View } from "react-native";
import { assetsMapping } from "@/src/utils/assets/assetsMapping";
import { getStatusBarHeight } from "@/vimo-mobile-stylesheet/app/getStatusBarHeight";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { type PageButton, PageButtons } from "./PageButtons";
import { VimoHeader } from "./VimoHeader";

interface Props {
  /** Rendered above the picture. */
  header?: ReactNode;
  children?: ReactNode;
  /** Small print above the buttons. */
  note?: ReactNode;
  buttons: readonly PageButton[];
  footer?: ReactNode;
  /** For hidden functions: called at each press on the picture. Screen readers and keyboards skip it. */
  onPressPicture?(): void;
}

export function ErrorPage({ header, children, note, buttons, footer, onPressPicture }: Props) {
  const picture = assetsMapping.get("images/vimo-error-message-icon.png");
  return (
    // Scrolls, since a long text and the buttons don't both fit on the smallest phones.
    <ScrollView style={styles.page} contentContainerStyle={styles.content} alwaysBounceVertical={false}>
      <VimoHeader curve={false} showBackground={false}>
        <View style={[styles.header, { paddingTop: getStatusBarHeight() }]}>
          {header}
          <Pressable
            testID="error-picture"
            accessible={false}
            focusable={false}
            onPress={onPressPicture}
            style={styles.picture}
          >
            {picture && <Image source={picture} style={styles.fill} accessible={false} />}
          </Pressable>
        </View>
      </VimoHeader>
      <View style={styles.body}>{children}</View>
      {note}
      <PageButtons buttons={buttons}>{footer}</PageButtons>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { ...StyleSheet.absoluteFill, backgroundColor: "$white" },
  content: { flexGrow: 1 },
  header: { height: "100%", paddingBottom: 58, alignItems: "center", justifyContent: "center" },
  picture: { position: "absolute", bottom: -50, width: 100, height: 100 },
  fill: { width: "100%", height: "100%" },
  /** The padding is for the picture, which reaches into the body. */
  body: { flexGrow: 1, paddingTop: 82, alignItems: "center" },
});
