import { store } from "@/framework/store/storeIndex";
import { JovTouchableOpacity } from "@/vimo-mobile-stylesheet/app/jovTouchables";
import { VimoIcon } from "@/vimo-mobile-stylesheet/VimoIcon";
import { putTncStateRequest } from "../actions/tncActions";

/** For tests: deletes the customer's record of accepted terms, so that the app asks for them again. */
export function TncDiagnostic() {
  const reset = () => store.dispatch(putTncStateRequest({}));
  return (
    <JovTouchableOpacity gaEnabled gaText="Lock icon" accessibilityLabel="Reset terms" onPress={reset}>
      <VimoIcon iconKey="functional/lock" width={24} height={24} color="#fff" />
    </JovTouchableOpacity>
  );
}
TncDiagnostic.displayName = "TncDiagnostic";
