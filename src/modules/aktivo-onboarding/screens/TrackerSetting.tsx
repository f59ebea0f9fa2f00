// The settings screen for the sources of the customer's steps: the phone itself, and partners' watches.
import { ScrollView, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { shallowEqual, useSelector } from "react-redux";
import type { RootState } from "@/framework/state";
import { getLanguage } from "@/framework/system/getLanguage";
import { resolveMultiLangStringByLang } from "@/net/multiLanguage";
import { os } from "@/platform/device/os";
import { openUrl } from "@/platform/links/links";
import { AssetPicture } from "@/src/components/AssetPicture";
import * as config from "@/src/shared/tracker/configSelectors";
import { getDeviceConfig } from "@/src/shared/tracker/selectors";
import type { TrackerDevice } from "@/src/shared/tracker/types";
import { JovText } from "@/vimo-mobile-stylesheet/app/JovText";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { PillButton } from "../components/PillButton";
import { TrackerDeviceSection } from "../components/TrackerDeviceSection";
import { deviceRules } from "../deviceRules";
import { useTrackerSetting } from "../useTrackerSetting";

interface Props {
  componentId: string;
  /** Comes from the link. Any text shows the button, even "false". */
  showContinue?: string;
}

const sources = {
  AppleHealth: { image: "images/appleHealth.png", title: config.getAppleHealthTitle },
  GoogleFit: { image: "images/googleFit.png", title: config.getGoogleFitTitle },
  Fitbit: { image: "images/fitbit.png", title: config.getFitbitTitle },
  Garmin: { image: "images/garmin.png", title: config.getGarminTitle },
};

type Source = keyof typeof sources;

const getStatuses = (state: RootState) => ({
  AppleHealth: getDeviceConfig(state, "AppleHealth"),
  GoogleFit: getDeviceConfig(state, "GoogleFit"),
  GoogleFitCloud: getDeviceConfig(state, "GoogleFitCloud"),
  Fitbit: getDeviceConfig(state, "Fitbit"),
  Garmin: getDeviceConfig(state, "Garmin"),
});

const usePageText = (name: string): string => useSelector((state: RootState) => config.getText(state, name));

function SourceRow({ source, disable, onPress }: { source: Source; disable?: boolean; onPress(id: Source): void }) {
  const { image, title } = sources[source];
  const { loading, connected } = useSelector((state: RootState) => getDeviceConfig(state, source));
  return (
    <TrackerDeviceSection
      image={image}
      title={useSelector(title)}
      loading={loading}
      checked={connected}
      // A connected source stays enabled, so that the customer can disconnect it.
      disable={disable && !connected}
      onPress={() => onPress(source)}
    />
  );
}

function Header() {
  return (
    <View style={styles.header}>
      <AssetPicture name={useSelector(config.getHeaderImage)} style={styles.picture} />
      <JovText role="heading" style={styles.heading}>
        {usePageText("header")}
      </JovText>
      <JovText style={styles.subHeading}>{usePageText("subHeader")}</JovText>
    </View>
  );
}

/** The note on Google Fit's data that Google requires. */
function GoogleFitRemark() {
  const address = usePageText("googleAPIUserDataPolicyUrl");
  return (
    <JovText style={styles.remark}>
      {usePageText("googleFitRemarkPrefix")}
      <JovText style={[styles.remark, styles.link]} onPress={() => openUrl(address)}>
        {usePageText("googleAPIUserDataPolicyLinkText")}
      </JovText>
      {usePageText("googleFitRemarkPostfix")}
    </JovText>
  );
}

function ContinueButton({ isActive, onPress }: { isActive: boolean; onPress(): void }) {
  const language = useSelector(getLanguage);
  const label = resolveMultiLangStringByLang(useSelector(config.getTrackingSettingButtonText), language);
  return <PillButton label={label} disabled={!isActive} style={styles.button} onPress={onPress} />;
}

export function TrackerSetting({ componentId, showContinue }: Props) {
  const { bottom } = useSafeAreaInsets();
  const statuses: Record<TrackerDevice, ReturnType<typeof getDeviceConfig>> = useSelector(getStatuses, shallowEqual);
  const { hasPhoneSource, areWatchesOffered, canContinue } = deviceRules(os(), statuses);
  const { connect, onContinue } = useTrackerSetting(componentId);
  return (
    <ScrollView
      bounces={false}
      overScrollMode="never"
      style={styles.page}
      contentContainerStyle={[styles.content, { paddingBottom: bottom + 24 }]}
    >
      <Header />
      {hasPhoneSource && <SourceRow source={os() === "ios" ? "AppleHealth" : "GoogleFit"} onPress={connect} />}
      {hasPhoneSource && os() === "android" && <GoogleFitRemark />}
      <JovText role="heading" style={styles.listHeading}>
        {usePageText("listHeaders[0]")}
      </JovText>
      <View style={styles.list}>
        <SourceRow source="Fitbit" disable={!areWatchesOffered} onPress={connect} />
        <SourceRow source="Garmin" disable={!areWatchesOffered} onPress={connect} />
      </View>
      {showContinue ? <ContinueButton isActive={canContinue} onPress={onContinue} /> : null}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: "$white" },
  content: { flexGrow: 1, paddingTop: 24, paddingHorizontal: 16 },
  header: { alignItems: "center", marginBottom: 24 },
  picture: { width: 72, height: 72, marginBottom: 16 },
  heading: { color: "$textColor", fontSize: "$fontSizeH3", fontWeight: "600", lineHeight: 26, textAlign: "center" },
  subHeading: { marginTop: 8, color: "#666666", lineHeight: 22, textAlign: "center" },
  remark: { marginTop: 8, color: "#666666", fontSize: "$fontSizeCaption1", lineHeight: 18 },
  link: { color: "$vimoAppColor", textDecorationLine: "underline" },
  listHeading: { marginTop: 24, color: "$textColor", fontWeight: "600", lineHeight: 22 },
  list: { marginTop: 16, gap: 8 },
  button: { minWidth: 223, marginTop: 32, alignSelf: "center" },
});
