import { ScreenIdStack } from "@/framework/navigation/screenIdStack";
import { store } from "@/framework/store/storeIndex";
import type { HostFunctions } from "@/vimo-mobile-stylesheet/app/hostFunctions";
import { tagLabel } from "@/vimo-mobile-stylesheet/app/tagPress";
import { trackClickCtaButton } from "./analyticsEvents";
import { recordPreviousScreen } from "./configActions";

/** Reports the press of a button or another control, and then calls `onPress`. */
export const withGaClickCtaBtn: HostFunctions["withGaClickCtaBtn"] = ({ gaText, gaEnabled = true, onPress }) => {
  if (gaEnabled && gaText) {
    try {
      const label = tagLabel(gaText);
      store.dispatch(recordPreviousScreen({ label, screenId: ScreenIdStack.getCurrentScreenId() }));
      trackClickCtaButton(label);
    } catch {
      // Ignored: the press must work even if the report fails.
    }
  }
  onPress?.();
};
