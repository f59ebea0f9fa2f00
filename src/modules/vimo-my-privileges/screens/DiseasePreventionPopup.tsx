// A modal that explains one service in detail.
import { ScrollView, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { homePagePopUpRegistry } from "@/framework/registries";
import { store } from "@/framework/store/storeIndex";
import { getLanguage } from "@/framework/system/getLanguage";
import { isFilled } from "@/framework/system/isFilled";
import { t } from "@/framework/texts";
import type { TopBarProps } from "@/framework/wrappers/topBarOptions";
import { deepLinkFormat } from "@/net/deepLinkFormat";
import { os } from "@/platform/device/os";
import { AssetPicture } from "@/src/components/AssetPicture";
import { ConfiguredHtml } from "@/src/components/ConfiguredHtml";
import type { ConfiguredLink } from "@/src/shared/offers/privilegesTypes";
import { followTextLink } from "@/src/shared/partners/htmlTexts";
import { closeScreen } from "@/src/utils/closeScreen";
import { openIfPossible } from "@/src/utils/openIfPossible";
import { useBackKey } from "@/src/utils/useBackKey";
import { useNoTopBar } from "@/src/utils/useNoTopBar";
import { useStatusBar } from "@/src/utils/useStatusBar";
import { JovText } from "@/vimo-mobile-stylesheet/app/JovText";
import { JovTouchableOpacity } from "@/vimo-mobile-stylesheet/app/jovTouchables";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { PrivilegesPicture } from "../components/PrivilegesPicture";
import type { SimpleMessagePopupProps } from "../popupContent";

type Texts = Partial<SimpleMessagePopupProps>;
type Props = Texts & { componentId: string };

/** Closes the pop-up. If the home screen's next pop-up has been waiting for that, it opens now. */
function closePopupHandler(componentId: string): void {
  homePagePopUpRegistry.setJourneyEnded("vimo-my-privileges-ci-popup");
  closeScreen(componentId);
}

/** A button without a link closes the pop-up. */
function onClickHandler(componentId: string, link?: ConfiguredLink): void {
  if (isFilled(link)) openIfPossible(deepLinkFormat(link, getLanguage(store.getState())), "app");
  else closePopupHandler(componentId);
}

function CheckList({ checkList = [], caption, remarks = [] }: Texts) {
  return (
    <>
      {checkList.map(({ text, hasRemark }) => (
        <View key={text} style={styles.item}>
          <PrivilegesPicture name="/images/check-blue.png" style={styles.tick} />
          <JovText style={styles.itemText}>
            {hasRemark ? <JovText style={styles.star}>*</JovText> : null}
            {text}
          </JovText>
        </View>
      ))}
      {caption ? <JovText style={styles.caption}>{caption}</JovText> : null}
      {remarks.map((remark) => (
        <JovText key={remark} style={styles.remark}>
          *{remark}
        </JovText>
      ))}
    </>
  );
}

function Buttons({ componentId, btnLabel = "", btnGaText, deeplink, subBtnLabel, subBtnDeeplink }: Props) {
  return (
    <View style={styles.footer}>
      {subBtnLabel ? (
        <JovTouchableOpacity
          style={[styles.button, styles.second]}
          onPress={() => onClickHandler(componentId, subBtnDeeplink)}
        >
          <JovText style={[styles.label, styles.secondLabel]}>{subBtnLabel.toUpperCase()}</JovText>
        </JovTouchableOpacity>
      ) : null}
      <JovTouchableOpacity
        style={styles.button}
        gaEnabled
        gaText={btnGaText ?? btnLabel}
        onPress={() => onClickHandler(componentId, deeplink)}
      >
        <JovText style={styles.label}>{btnLabel.toUpperCase()}</JovText>
      </JovTouchableOpacity>
    </View>
  );
}

export function DiseasePreventionPopup(props: Props & Pick<TopBarProps, "mergeTopNavBarOptions">) {
  const { componentId, mergeTopNavBarOptions, icon, title, subTitle, banner, description } = props;
  const close = () => closePopupHandler(componentId);
  const { top, bottom } = useSafeAreaInsets();
  useBackKey(close);
  useStatusBar(componentId, "dark");
  useNoTopBar(componentId, mergeTopNavBarOptions);
  return (
    <View style={[styles.page, { paddingTop: top, paddingBottom: bottom }]}>
      <ScrollView
        style={styles.body}
        bounces={false}
        overScrollMode="never"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.content}
      >
        <JovTouchableOpacity
          style={[styles.close, { marginTop: os() === "android" ? 25 : 12 }]}
          gaEnabled
          gaText="Close"
          onPress={close}
        >
          <JovText style={styles.closeText}>{t("UI_CLOSE")}</JovText>
        </JovTouchableOpacity>
        {icon ? <AssetPicture name={icon} style={styles.icon} /> : null}
        <JovText style={styles.title} accessibilityRole="header">
          {title}
        </JovText>
        <JovText style={styles.subTitle}>{subTitle}</JovText>
        {banner ? <PrivilegesPicture name={banner} style={styles.banner} resizeMode="cover" /> : null}
        <ConfiguredHtml html={description ?? ""} onLink={followTextLink} />
        <CheckList {...props} />
      </ScrollView>
      <Buttons {...props} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: "$white" },
  body: { flex: 1 },
  content: { paddingHorizontal: 15, paddingBottom: 24 },
  close: { alignSelf: "flex-end", paddingBottom: 12 },
  closeText: { fontSize: 16, lineHeight: 22, color: "$vimoAppColor" },
  icon: { width: 80, height: 80, alignSelf: "center" },
  title: {
    alignSelf: "center",
    maxWidth: 322,
    marginTop: 8,
    fontSize: 24,
    lineHeight: 30,
    fontWeight: "600",
    textAlign: "center",
    color: "#333333",
  },
  subTitle: {
    marginVertical: 8,
    marginHorizontal: 31,
    fontSize: 14,
    lineHeight: 20,
    fontWeight: "600",
    textAlign: "center",
    color: "#3b3fd8",
  },
  banner: { width: "100%", height: 180, marginVertical: 12, borderRadius: 8 },
  item: { flexDirection: "row", marginTop: 12 },
  tick: { width: 20, height: 20, marginRight: 8 },
  itemText: { flex: 1, fontSize: 14, lineHeight: 20, fontWeight: "600", color: "#5f5f5f" },
  star: { color: "$vimoAppColor" },
  caption: { marginTop: 16, fontSize: 10, lineHeight: 14, color: "#5f5f5f" },
  remark: { marginTop: 4, fontSize: 10, lineHeight: 14, color: "$vimoAppColor" },
  footer: { flexDirection: "row", gap: 16, padding: 16, borderTopWidth: 1, borderColor: "#cccccc" },
  button: {
    flex: 1,
    minHeight: 40,
    alignItems: "center",
    justifyContent: "center",
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: "$vimoAppColor",
    borderRadius: 20,
    backgroundColor: "$vimoAppColor",
  },
  second: { backgroundColor: "$white" },
  label: { fontSize: 14, lineHeight: 20, fontWeight: "600", textAlign: "center", color: "$white" },
  secondLabel: { color: "$vimoAppColor" },
});
