import { View } from "react-native";
import { useSelector } from "react-redux";
import { store } from "@/framework/store/storeIndex";
import { getLanguage } from "@/framework/system/getLanguage";
import { canOpenUrl } from "@/platform/links";
import { quiet } from "@/platform/quiet";
import { openSecretLink } from "@/src/modules/vimo-deeplink-mapping/openSecretLink";
import { styles } from "@/src/modules/vimo-profile/styles";
import { JovText } from "@/vimo-mobile-stylesheet/app/JovText";
import { JovTouchableOpacity } from "@/vimo-mobile-stylesheet/app/jovTouchables";
import { VimoIcon } from "@/vimo-mobile-stylesheet/VimoIcon";
import { getHistoricalRatesContent, getHistoricalRatesDeepLinkUrl } from "./selectors";

async function open(link: string): Promise<void> {
  if (link && (await canOpenUrl(link))) await openSecretLink(link);
}

/** A row of the settings. Without its texts there is nothing to press. */
export function HistoricalRatesSection() {
  const language = useSelector(getLanguage);
  const { subtitle, label } = useSelector(getHistoricalRatesContent);
  const text = label?.[language];
  if (!text) return null;
  const onPressSupport = () => void quiet(open(getHistoricalRatesDeepLinkUrl(store.getState())));
  return (
    <>
      <View style={[styles.headerRow, styles.headerRowSpace]}>
        <JovText role="heading" style={styles.headerText}>
          {subtitle?.[language]}
        </JovText>
      </View>
      <View style={styles.sectionContentView}>
        <JovTouchableOpacity
          style={[styles.sectionRow, styles.lastRow]}
          gaEnabled
          gaText={text}
          onPress={onPressSupport}
        >
          <JovText style={styles.text}>{text}</JovText>
          <VimoIcon iconKey="functional/arrow-right" width={16} height={16} />
        </JovTouchableOpacity>
      </View>
    </>
  );
}
