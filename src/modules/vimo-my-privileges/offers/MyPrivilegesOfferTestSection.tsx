import { TouchableOpacity } from "react-native";
import { useDispatch, useSelector } from "react-redux";
import { resetMuleCustState } from "@/src/shared/customer/actions/muleCustStateActions";
import { getGoGreenSurveyDebugInSetting } from "@/src/shared/offers/selectors";
import { JovText } from "@/vimo-mobile-stylesheet/app/JovText";

/** For testers: a button that lets them send the forms of all campaigns again. */
export function MyPrivilegesOfferTestSection() {
  const dispatch = useDispatch();
  if (!useSelector(getGoGreenSurveyDebugInSetting)) return null;
  const clearCustomerState = () => {
    for (const custKey of ["goGreenSurvey", "SubmittedForm"]) dispatch(resetMuleCustState("", custKey));
  };
  return (
    <TouchableOpacity
      accessibilityRole="button"
      onPress={clearCustomerState}
      style={{ marginTop: 30, marginHorizontal: 16 }}
    >
      <JovText style={{ fontSize: 14, fontWeight: "600", color: "#494df4" }}>
        Clear SubmittedForm Customer State
      </JovText>
    </TouchableOpacity>
  );
}
