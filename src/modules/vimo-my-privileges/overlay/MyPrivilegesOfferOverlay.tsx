// A card over the home screen that points to the privileges tab.
import { useEffect } from "react";
import { View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { useDispatch } from "react-redux";
import { GOOGLE_ANALYTICS_EVENTS } from "@/framework/actionTypes";
import { dismissCustomOverlay } from "@/framework/navigation/navigationService";
import { actionRegistry, homePagePopUpRegistry } from "@/framework/registries";
import { store } from "@/framework/store/storeIndex";
import { deepLinkFormat } from "@/net/deepLinkFormat";
import { DialogView } from "@/platform/accessibility/DialogView";
import { os, windowSize } from "@/platform/device/os";
import { openUrl } from "@/platform/links/links";
import { ConfiguredHtml } from "@/src/components/ConfiguredHtml";
import { PopUpBackdrop } from "@/src/components/PopUpBackdrop";
import { updateReadState } from "@/src/shared/customer/actions/readStateActions";
import { getNewReadStateObj } from "@/src/shared/customer/newMarks";
import { UserSession } from "@/src/shared/customer/UserSession";
import { htmlToText } from "@/src/shared/partners/htmlTexts";
import { useBackKey } from "@/src/utils/useBackKey";
import { JovText } from "@/vimo-mobile-stylesheet/app/JovText";
import { JovTouchableHighlight } from "@/vimo-mobile-stylesheet/app/jovTouchables";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { PrivilegesPicture } from "../components/PrivilegesPicture";
import { definition, OFFER_OVERLAY_ID } from "../definition";
import type { OfferOverlayProps } from "./offerOverlaySaga";

const HEIGHT = 560;
const PICTURE_HEIGHT = 320;
/** The height of the tab bar and of the triangle that points to it. */
const BELOW = 90;
/**
 * Android: the part of the bottom inset that `BELOW` already contains. With three navigation buttons, the inset is
 * larger, and the tab bar is higher by the difference.
 */
const STRIP = 16;
const MARGIN = 16;

/** Closes the card and counts it as seen once. It may open again later. */
function close(): void {
  dismissCustomOverlay(OFFER_OVERLAY_ID);
  store.dispatch(updateReadState(getNewReadStateObj(OFFER_OVERLAY_ID, false)));
  homePagePopUpRegistry.setJourneyEnded(OFFER_OVERLAY_ID);
}

/** Closes the card and opens the privileges tab. Neither the card nor the tab's red dot appears again. */
function showOffers(): void {
  dismissCustomOverlay(OFFER_OVERLAY_ID);
  store.dispatch(updateReadState(getNewReadStateObj(definition.moduleName, true)));
  openUrl(deepLinkFormat({ host: definition.moduleName }), "app");
  homePagePopUpRegistry.setJourneyEnded(OFFER_OVERLAY_ID);
}

export function MyPrivilegesOfferOverlay({ image, messageHtml, btnLabel }: Partial<OfferOverlayProps>) {
  const dispatch = useDispatch();
  const { top, bottom } = useSafeAreaInsets();
  useEffect(() => {
    UserSession.setUserSession({ readyToShowOfferPopUp: false });
    actionRegistry.register(null, "closeBackdropHandler", close);
  }, []);
  useBackKey(close);
  if (!image || !messageHtml || !btnLabel) return null;

  const press = () => {
    const eventLabel = "My privileges overlay - show me";
    const payload = { event: "trackEvent", eventCategory: "navigation overlay", eventAction: "click", eventLabel };
    dispatch({ type: GOOGLE_ANALYTICS_EVENTS, payload });
    showOffers();
  };
  const below = os() === "android" ? BELOW + Math.max(0, bottom - STRIP) : BELOW;
  const height = Math.min(HEIGHT, windowSize().height - below - top - MARGIN);
  return (
    <DialogView aria-label={htmlToText(messageHtml)} style={[styles.screen, { paddingBottom: below - 8 }]}>
      <PopUpBackdrop onPress={close} />
      <JovTouchableHighlight
        accessibilityLabel={btnLabel}
        style={[styles.card, { height }]}
        gaEnabled
        gaText={btnLabel}
        onPress={press}
      >
        <View style={styles.content}>
          <PrivilegesPicture name={image.uri} style={styles.picture} resizeMode="cover" />
          {/* Hidden from screen readers, since the dialog's label says the same. TalkBack would enter the web view. */}
          <View style={styles.texts} pointerEvents="none" aria-hidden>
            <ConfiguredHtml
              html={`<style>b, strong { font-weight: 600; color: #333333 }</style>
                <div style="text-align: center">${messageHtml}</div>`}
              textStyle={{ fontSize: 16, color: "#3a3a3a" }}
            />
            <View style={styles.button}>
              <JovText style={styles.buttonText}>{btnLabel.toUpperCase()}</JovText>
            </View>
          </View>
        </View>
      </JovTouchableHighlight>
      <View style={styles.triangle} />
    </DialogView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: "flex-end", paddingHorizontal: MARGIN },
  card: { borderRadius: 15, overflow: "hidden", backgroundColor: "$white" },
  content: { height: "100%", backgroundColor: "$white" },
  // Shrinks to make room for longer texts, and on small phones.
  picture: { width: "100%", height: PICTURE_HEIGHT, flexShrink: 1 },
  texts: { flexGrow: 1, padding: 20 },
  button: {
    alignSelf: "center",
    minWidth: 160,
    marginTop: "auto",
    paddingVertical: 11,
    paddingHorizontal: 24,
    borderRadius: 22,
    backgroundColor: "$vimoAppColor",
  },
  buttonText: { fontWeight: "600", textAlign: "center", color: "$white" },
  triangle: {
    alignSelf: "center",
    borderTopWidth: 8,
    borderTopColor: "$white",
    borderLeftColor: "transparent",
    borderRightColor: "transparent",
    borderLeftWidth: 10,
    borderRightWidth: 10,
  },
});
