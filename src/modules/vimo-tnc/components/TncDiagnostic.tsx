import { store } from "@/framework/store/storeIndex";
import { JovTouchableOpacity } from "@/vimo-mobile-stylesheet/app/jovTouchables";
import { VimoIcon } from "@/vimo-mobile-stylesheet/VimoIcon";
import { putTncStateRequest } from "../actions/tncActions";

/** For tests: takes back all that the customer accepted, so that the terms are asked for again. */
export function TncDiagnostic() {
  const reset = () => store.dispatch(putTncStateRequest({}));
  return (
    <JovTouchableOpacity gaEnabled gaText="Lock icon" accessibilityLabel="Reset terms" onPress={reset}>
      <VimoIcon iconKey="functional/lock" width={24} height={24} color="#fff" />
    </JovTouchableOpacity>
  );
}
TncDiagnostic.displayName = "TncDiagnostic";
