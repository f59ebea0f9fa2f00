// Covers the app while a claim is being sent. If that takes long, a button lets the customer continue.
import { useEffect, useState } from "react";
import { View } from "react-native";
import { useDispatch } from "react-redux";
import { USER_CHANGE_LOCALE } from "@/framework/actionTypes";
import { dismissCustomOverlay } from "@/framework/navigation/navigationService";
import { t } from "@/framework/texts";
import { useBackKey } from "@/src/utils/useBackKey";
import { JovText } from "@/vimo-mobile-stylesheet/app/JovText";
import { JovTouchableOpacity } from "@/vimo-mobile-stylesheet/app/jovTouchables";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { LoadingOverlay } from "@/vimo-mobile-stylesheet/LoadingOverlay";
import { SENDING_OVERLAY_ID } from "../definition";
import "../claim/texts";

const BUTTON_DELAY_MS = 15_000;

/** The button closes all steps of the claim and opens the home screen, where the outcome is shown later. */
export function SendingOverlay() {
  const dispatch = useDispatch();
  const [canContinue, setCanContinue] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setCanContinue(true), BUTTON_DELAY_MS);
    return () => clearTimeout(timer);
  }, []);

  const openHome = () => {
    dismissCustomOverlay(SENDING_OVERLAY_ID);
    dispatch({ type: USER_CHANGE_LOCALE });
  };
  useBackKey(() => canContinue && openHome());

  const label = t("UI_EB_MAKE_CLAIM_GO_ON");
  return (
    <>
      <LoadingOverlay name={t("UI_EB_MAKE_CLAIM_SENDING")} />
      {canContinue && (
        <View style={styles.wayOut}>
          <JovTouchableOpacity gaEnabled gaText={label} onPress={openHome} style={styles.button}>
            <JovText style={styles.label}>{label}</JovText>
          </JovTouchableOpacity>
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  /** Below the spinner in the middle. */
  wayOut: { position: "absolute", top: "50%", left: 16, right: 16, marginTop: 72, alignItems: "center" },
  button: {
    minHeight: 48,
    justifyContent: "center",
    paddingVertical: 8,
    paddingHorizontal: 24,
    borderRadius: 24,
    backgroundColor: "$white",
  },
  label: {
    color: "$vimoAppColor",
    fontSize: "$fontSizeBodyText2",
    lineHeight: 22,
    fontWeight: "600",
    textAlign: "center",
  },
});
