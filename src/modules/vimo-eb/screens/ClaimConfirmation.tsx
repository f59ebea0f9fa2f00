import { ScrollView } from "react-native";
import { useDispatch, useSelector } from "react-redux";
import { USER_CHANGE_LOCALE } from "@/framework/actionTypes";
import { t } from "@/framework/texts";
import { JovText } from "@/vimo-mobile-stylesheet/app/JovText";
import { VimoButton } from "@/vimo-mobile-stylesheet/VimoButton";
import { getClaim } from "../selectors";
import "../claim/texts";

export function ClaimConfirmation() {
  const dispatch = useDispatch();
  const isSent = useSelector(getClaim).claimSubmitStatus === "ok";
  const [title, button] = isSent ? ["SUCCESS_TITLE", "BUTTON"] : ["ERROR", "FAILED_BUTTON"];
  return (
    <ScrollView>
      <JovText>{t(`UI_EB_MAKE_CLAIM_EXPANSION_SUBMISSION_${title}`)}</JovText>
      <VimoButton
        label={t(`UI_EB_MAKE_CLAIM_EXPANSION_SUBMISSION_${button}`)}
        onPress={() => dispatch({ type: USER_CHANGE_LOCALE })}
      />
    </ScrollView>
  );
}
