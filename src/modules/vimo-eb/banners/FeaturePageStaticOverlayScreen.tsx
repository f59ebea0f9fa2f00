import { useEffect, useEffectEvent } from "react";
import { View } from "react-native";
import { useSelector } from "react-redux";
import { dismissCustomOverlay } from "@/framework/navigation/navigationService";
import { actionRegistry } from "@/framework/registries";
import { updateBannerStatus } from "@/src/shared/policies/group/bannerStatus";
import type { PolicyNumbers } from "@/src/shared/policies/group/policyBannerActions";
import { getClaimHistoryBanner } from "@/src/shared/policies/group/selectors";
import { openIfPossible } from "@/src/utils/openIfPossible";
import { useBackKey } from "@/src/utils/useBackKey";
import { JovTouchableWithoutFeedback } from "@/vimo-mobile-stylesheet/app/jovTouchables";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { CLAIM_HISTORY_OVERLAY_ID } from "../definition";
import { FeaturePageStaticOverlayBanner } from "./FeaturePageStaticOverlayBanner";
import { reportBanner } from "./reportBanner";

const PAGE = "vimo-eb/claim-history";

/**
 * The panel over the claim history. After the customer has closed it, it isn't shown again until they next unlock the
 * app.
 */
export function FeaturePageStaticOverlayScreen(props: Partial<PolicyNumbers>) {
  const { policyNumber = "", certificateNumber = "", dependentNumber = "" } = props;
  const { title = "", landingUrl = "", ...banner } = useSelector(getClaimHistoryBanner);

  const close = () => {
    dismissCustomOverlay(CLAIM_HISTORY_OVERLAY_ID);
    reportBanner("close", title, PAGE);
    updateBannerStatus(policyNumber, dependentNumber, certificateNumber, false, "claim-history-modal");
  };
  const open = () => {
    dismissCustomOverlay(CLAIM_HISTORY_OVERLAY_ID);
    reportBanner("click", title, PAGE);
    openIfPossible(landingUrl);
  };

  const start = useEffectEvent(() => {
    actionRegistry.register(null, "closeBackdropHandler", close);
    reportBanner("display", title, PAGE);
  });
  useEffect(() => start(), []);
  useBackKey(close);

  return (
    <JovTouchableWithoutFeedback
      gaEnabled
      gaText={title}
      onPress={close}
      accessible={false}
      focusable={false}
      accessibilityRole="none"
    >
      <View style={styles.area}>
        <FeaturePageStaticOverlayBanner
          {...banner}
          title={title}
          closeBackdropHandler={close}
          bannerClickHandler={open}
        />
      </View>
    </JovTouchableWithoutFeedback>
  );
}

const styles = StyleSheet.create({ area: { flex: 1, justifyContent: "flex-end" } });
