import { View } from "react-native";
import { useTexts } from "@/src/utils/useTexts";
import { SettingRow } from "../SettingRow";
import { getDeleteAccountDeepLink } from "../selectors";
import { styles } from "../styles";
import { useConfiguredLink } from "./useConfiguredLink";

export function DeleteAccountSection() {
  const text = useTexts();
  const open = useConfiguredLink(getDeleteAccountDeepLink);
  return (
    <View style={[styles.headerRowSpace, styles.sectionContentView]}>
      <SettingRow
        label={text("DELETE_ACCOUNT_TEXT")}
        labelStyle={styles.deleteAccountText}
        hasArrow
        isLast
        onPress={open}
      />
    </View>
  );
}
