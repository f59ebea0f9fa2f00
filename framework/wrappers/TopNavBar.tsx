// Renders a screen with the app's top bar.
import { LinearGradient } from "expo-linear-gradient";
import { type ReactNode, useCallback, useState } from "react";
import { View } from "react-native";
import { useSelector } from "react-redux";
import { useScreenAnnouncement } from "@/platform/accessibility/useScreenAnnouncement";
import { pop } from "@/platform/navigation/navigation";
import { getStatusBarHeight } from "@/vimo-mobile-stylesheet/app/getStatusBarHeight";
import { JovText } from "@/vimo-mobile-stylesheet/app/JovText";
import { JovTouchableOpacity } from "@/vimo-mobile-stylesheet/app/jovTouchables";
import { maxFontSizeMultiplier, StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { tagPress } from "@/vimo-mobile-stylesheet/app/tagPress";
import type { ScreenTitle } from "../navigation/screenInfo";
import type { RootState } from "../state";
import { getLanguage } from "../system/getLanguage";
import { type TextKey, t } from "../texts";
import {
  initialTopBar,
  mergeTopBar,
  type TopBarButton,
  type TopBarOptions,
  type TopBarProps,
  type TopBarState,
  topBarHeight,
} from "./topBarOptions";
import { isTopNavShadowDisabled } from "./topNavShadow";
import "../spokenTexts";

interface Props {
  componentId: string;
  topBar?: TopBarOptions;
  isTopbarTransparent?: boolean;
  ownTitle?: ScreenTitle;
  /** The label of the tab, for screens with their title on the page. */
  tabLabel?: TextKey;
  children(bar: TopBarProps): ReactNode;
}

export function TopNavBar({ componentId, topBar, isTopbarTransparent, ownTitle, tabLabel, children }: Props) {
  const [bar, setBar] = useState(() => initialTopBar(topBar, isTopbarTransparent));
  const mergeTopNavBarOptions = useCallback<TopBarProps["mergeTopNavBarOptions"]>((_componentId, options) => {
    setBar((current) => mergeTopBar(current, options.topBar));
  }, []);

  const { background, visible } = bar;
  const height = topBarHeight(bar);
  const onPress = bar.onPress ?? (({ buttonId }) => leave(componentId, buttonId));
  return (
    <View style={styles.screen}>
      <SpokenTitle title={bar.title} ownTitle={ownTitle ?? tabLabel} />
      <View style={styles.screen}>
        {visible && <Bar bar={bar} ownTitle={ownTitle} height={height} onPress={onPress} />}
        {children({ mergeTopNavBarOptions, topNavBarState: bar })}
      </View>
      {bar.showOverlay && <View style={[styles.layer, styles.dimmed, { height }]} />}
      {visible && background.color && <View style={[styles.layer, { height, backgroundColor: background.color }]} />}
    </View>
  );
}

/** The default action of the back and close buttons. Screens handle all other buttons themselves. */
function leave(componentId: string, buttonId: string) {
  if (buttonId !== "backBtn" && buttonId !== "closeBtn") return;
  tagPress({ gaEnabled: true, gaText: buttonId });
  pop(componentId);
}

/** Returns the title in the current language, which may change while the screen is open. */
function readTitle(state: RootState, title: ScreenTitle | undefined): string {
  if (!title) return "";
  return typeof title === "function" ? title(state) : t(title, { locale: getLanguage(state) });
}

interface TitleProps {
  title: TopBarState["title"];
  ownTitle?: ScreenTitle;
}

function useTitle({ title, ownTitle }: TitleProps): string {
  const own = useSelector((state: RootState) => readTitle(state, ownTitle));
  return title.text || own;
}

/** The maximum font scale of the title. It has only one line, with less room on a narrow phone. */
const titleGrowth = maxFontSizeMultiplier * Math.min(1, StyleSheet.value("$ratioX"));

/** Announces the title, also if the screen has no bar. */
function SpokenTitle(props: TitleProps) {
  useScreenAnnouncement(useTitle(props));
  return null;
}

function Title({ title, ownTitle }: TitleProps) {
  const text = useTitle({ title, ownTitle });
  if (!text) return null;
  const { color, fontFamily, fontSize, alignment } = title;
  return (
    <JovText
      accessibilityRole="header"
      ellipsizeMode="tail"
      numberOfLines={1}
      maxFontSizeMultiplier={titleGrowth}
      style={{ color, fontFamily, fontSize, textAlign: alignment }}
    >
      {text}
    </JovText>
  );
}

interface BarProps {
  bar: TopBarState;
  ownTitle?: ScreenTitle;
  height: number;
  onPress: NonNullable<TopBarState["onPress"]>;
}

function Bar({ bar, ownTitle, height, onPress }: BarProps) {
  const { title, background, safeAreaOnly, drawBehind } = bar;
  const hasShadow = background.visible && !safeAreaOnly && !isTopNavShadowDisabled();
  return (
    <View
      style={[
        styles.bar,
        { height, paddingTop: getStatusBarHeight() },
        hasShadow && styles.shadow,
        drawBehind && styles.drawnBehind,
      ]}
    >
      {background.visible &&
        (background.component ?? (
          <LinearGradient colors={["#00008f", "#494df4"]} start={[0, 0]} end={[1, 1]} style={StyleSheet.absoluteFill} />
        ))}
      <View style={styles.left}>
        <IconButton button={bar.leftButtons[0]} style={styles.leftButton} onPress={onPress} />
      </View>
      <View style={styles.centre}>{title.visible && <Title title={title} ownTitle={ownTitle} />}</View>
      <View style={styles.right}>
        <RightButton button={bar.rightButtons[0]} onPress={onPress} />
      </View>
    </View>
  );
}

interface ButtonProps {
  button: TopBarButton | undefined;
  onPress: BarProps["onPress"];
}

/** Returns a button's label for screen readers. Icon buttons without a text are back arrows or crosses. */
const spokenLabel = ({ id, text }: TopBarButton, locale: string) =>
  text || t(id === "backBtn" ? "UI_SPOKEN_BACK" : "UI_SPOKEN_CLOSE", { locale });

function IconButton({ button, style, onPress }: ButtonProps & { style: object }) {
  // The language may change while the screen is open.
  const language = useSelector(getLanguage);
  if (!button?.icon) return null;
  const { component: Icon, config } = button.icon;
  return (
    <JovTouchableOpacity
      accessible
      testID={button.id}
      accessibilityLabel={spokenLabel(button, language)}
      debounceDisabled
      gaEnabled
      gaText={button.text}
      style={style}
      onPress={() => onPress({ buttonId: button.id })}
    >
      <Icon {...config} />
    </JovTouchableOpacity>
  );
}

function RightButton({ button, onPress }: ButtonProps) {
  if (!button?.text || button.icon) return <IconButton button={button} style={styles.rightButton} onPress={onPress} />;
  return (
    <JovTouchableOpacity
      gaEnabled
      gaText={button.text}
      style={styles.textButton}
      onPress={() => onPress({ buttonId: button.id })}
    >
      <JovText style={[styles.buttonText, button.fontSize ? { fontSize: button.fontSize } : null]}>
        {button.text}
      </JovText>
    </JovTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  layer: { position: "absolute", top: 0, left: 0, width: "100%" },
  dimmed: { backgroundColor: "rgba(0, 0, 0, .33)" },
  bar: { flexDirection: "row", zIndex: 500 },
  shadow: { boxShadow: "0 0 3.65px rgba(0, 0, 0, 0.25)" },
  drawnBehind: { position: "absolute", top: 0, left: 0, width: "100%" },
  left: { width: 56 },
  leftButton: { flex: 1, alignItems: "flex-start", justifyContent: "center", paddingLeft: 16 },
  centre: { flex: 1, alignItems: "center", justifyContent: "center" },
  right: { minWidth: 60 },
  rightButton: { flex: 1, alignItems: "flex-end", justifyContent: "center", paddingRight: 16 },
  textButton: { flex: 1, alignItems: "center", justifyContent: "center", paddingHorizontal: 8 },
  buttonText: { color: "#ffffff", fontFamily: "$fontFamilyRegular", fontSize: "$ratioX * 17" },
});
