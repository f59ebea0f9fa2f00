// Offers to link the customer's Google Fit account in the cloud, after Google Fit was connected on the phone.
import { useLayoutEffect } from "react";
import { Image, ScrollView } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { useDispatch, useSelector } from "react-redux";
import { mergeOptions } from "@/framework/navigation/navigationService";
import type { RootState } from "@/framework/state";
import { getLanguage } from "@/framework/system/getLanguage";
import type { TopBarProps } from "@/framework/wrappers/topBarOptions";
import { getTrackSyncPageConfig } from "@/src/shared/tracker/configSelectors";
import { TrackerDevices } from "@/src/shared/tracker/devices";
import { getDeviceConfig } from "@/src/shared/tracker/selectors";
import { JovText } from "@/vimo-mobile-stylesheet/app/JovText";
import { Spinner } from "@/vimo-mobile-stylesheet/app/Spinner";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { CacheImage } from "@/vimo-mobile-stylesheet/CacheImage";
import { connectDevice } from "../actions/aktivoActions";
import { PillButton } from "../components/PillButton";
import { trackerAssetsMapping } from "../trackerAssetsMapping";

interface Props extends TopBarProps {
  componentId: string;
  /** Comes from the link. The screen is empty for all sources but `GoogleFitCloud`. */
  deviceType?: string;
}

const { GoogleFitCloud } = TrackerDevices;

function Banner({ image }: { image: string }) {
  const picture = trackerAssetsMapping.get(image);
  return picture ? (
    <Image source={picture} resizeMode="cover" style={styles.banner} />
  ) : (
    <CacheImage uri={image} resizeMode="cover" style={styles.banner} />
  );
}

export function TrackerSyncSection({ componentId, mergeTopNavBarOptions, deviceType = GoogleFitCloud }: Props) {
  const { bottom } = useSafeAreaInsets();
  const dispatch = useDispatch();
  const language = useSelector(getLanguage);
  const page = useSelector((state: RootState) => getTrackSyncPageConfig(state, GoogleFitCloud));
  const isBusy = useSelector((state: RootState) => getDeviceConfig(state, GoogleFitCloud).isBusy);

  useLayoutEffect(() => {
    const skip = { id: "closeBtn", text: language === "zh" ? "跳過" : "Skip", fontSize: 16 };
    mergeOptions({ componentId, mergeTopNavBarOptions }, { topBar: { rightButtons: [skip] } });
  }, [componentId, mergeTopNavBarOptions, language]);

  if (deviceType !== GoogleFitCloud) return null;
  const label = page.ctaButtonTitle?.[language];
  return (
    <ScrollView style={styles.page} contentContainerStyle={{ paddingBottom: bottom + 24 }}>
      {page.image ? <Banner image={page.image} /> : null}
      <JovText role="heading" style={styles.title}>
        {page.title?.[language]}
      </JovText>
      <JovText style={styles.content}>{page.content?.[language]}</JovText>
      {isBusy && <Spinner style={styles.spinner} />}
      {label && !isBusy ? (
        <PillButton
          label={label}
          gaEnabled={false}
          style={styles.button}
          // Passes this screen's id, so that the action can close it at the end. If the customer has left the screen by
          // then, no other one may close.
          onPress={() => dispatch(connectDevice(GoogleFitCloud, componentId))}
        />
      ) : null}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: "$white" },
  banner: { width: "100%", height: 227 },
  title: {
    marginTop: 24,
    marginHorizontal: 16,
    color: "$textColor",
    fontSize: 20,
    fontWeight: "600",
    lineHeight: 26,
    textAlign: "center",
  },
  content: { marginTop: 8, marginHorizontal: 16, color: "#666666", lineHeight: 22, textAlign: "center" },
  button: { marginTop: 48, minHeight: 40, alignSelf: "center" },
  spinner: { marginTop: 44, alignSelf: "center" },
});
