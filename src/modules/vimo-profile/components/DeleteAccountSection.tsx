import { View } from "react-native";
import { SettingRow } from "@/src/shared/settings/SettingRow";
import { styles } from "@/src/shared/settings/styles";
import { useTexts } from "@/src/utils/useTexts";
import { getDeleteAccountDeepLink } from "../selectors";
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
