import { TouchableOpacity } from "react-native";
import { useDispatch, useSelector } from "react-redux";
import { getDebugInSetting } from "@/src/shared/customer/selectors";
import { JovText } from "@/vimo-mobile-stylesheet/app/JovText";
import { fetchMockDateStart } from "./mockDate";

/** A row in the settings, for testers. */
export function VimoMockDateSection({ componentId }: { componentId: string }) {
  const dispatch = useDispatch();
  if (!useSelector(getDebugInSetting)) return null;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      onPress={() => dispatch(fetchMockDateStart({ componentId }))}
      style={{ marginTop: 20 }}
    >
      <JovText style={{ fontSize: 14, fontWeight: "600" }}>Show API Mock Config</JovText>
    </TouchableOpacity>
  );
}
