import { View } from "react-native";
import { useSelector } from "react-redux";
import { getLanguage } from "@/framework/system/getLanguage";
import { markHandled } from "@/platform/markHandled";
import { openTokenLink } from "@/src/shared/links/openSecretLink";
import { styles } from "@/src/shared/settings/styles";
import { JovText } from "@/vimo-mobile-stylesheet/app/JovText";
import { JovTouchableOpacity } from "@/vimo-mobile-stylesheet/app/jovTouchables";
import { VimoIcon } from "@/vimo-mobile-stylesheet/VimoIcon";
import { getHistoricalRatesContent, getHistoricalRatesDeepLinkUrl } from "./selectors";

/** A row in the settings. Renders nothing if the configuration has no label for it. */
export function HistoricalRatesSection() {
  const language = useSelector(getLanguage);
  const { subtitle, label } = useSelector(getHistoricalRatesContent);
  const text = label?.[language];
  if (!text) return null;
  const onPressSupport = () => void markHandled(openTokenLink(getHistoricalRatesDeepLinkUrl));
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
