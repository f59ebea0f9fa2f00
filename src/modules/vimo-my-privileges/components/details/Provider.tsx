import { View } from "react-native";
import { JovAdvText } from "@/vimo-mobile-stylesheet/app/JovText";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { getProviderImage, getProviderLabel } from "../../privilegesSelectors";
import { PrivilegesPicture } from "../PrivilegesPicture";
import { blockStyles } from "./blockStyles";
import type { DetailsPage } from "./page";

/** The company that provides the service. */
export function Provider({ page: { source } }: { page: DetailsPage }) {
  const picture = getProviderImage(source);
  const label = getProviderLabel(source);
  if (!picture) return null;
  return (
    <View style={blockStyles.block}>
      {label ? <JovAdvText style={blockStyles.text}>{label}</JovAdvText> : null}
      <PrivilegesPicture name={picture} style={styles.picture} resizeMode="cover" />
    </View>
  );
}

const styles = StyleSheet.create({ picture: { width: "100%", height: 200, marginTop: 8, borderRadius: 8 } });
