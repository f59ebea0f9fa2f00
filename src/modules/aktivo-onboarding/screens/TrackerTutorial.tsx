// Explains how to set up a source of steps. Both buttons then connect it.
import { useState } from "react";
import { ScrollView, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { useDispatch, useSelector } from "react-redux";
import { emptyList, emptyRecord } from "@/framework/empty";
import { pop } from "@/framework/navigation/navigationService";
import type { RootState } from "@/framework/state";
import { getLanguage } from "@/framework/system/getLanguage";
import { type MultiLanguageText, resolveMultiLangStringByLang } from "@/net/multiLanguage";
import { markHandled } from "@/platform/markHandled";
import { updateReadState } from "@/src/shared/customer/actions/readStateActions";
import { getNewReadStateObj } from "@/src/shared/customer/newMarks";
import { YoutubePlayerComponent } from "@/src/shared/offers/YoutubePlayerComponent";
import { getTrackerTutorialConfig, getTrackerTutorials } from "@/src/shared/tracker/configSelectors";
import type { TrackerDevice, TrackerTutorial as Tutorial } from "@/src/shared/tracker/types";
import { JovText } from "@/vimo-mobile-stylesheet/app/JovText";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { connectDevice } from "../actions/aktivoActions";
import { showThirdPartyPopup } from "../actions/modalAction";
import { PillButton } from "../components/PillButton";
import { TutorialStep } from "../components/TutorialStep";

interface Props {
  componentId: string;
}

function Video({ videoId }: { videoId: MultiLanguageText | undefined }) {
  const [width, setWidth] = useState(0);
  return (
    <View style={styles.video} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      {width > 0 && <YoutubePlayerComponent videoId={videoId} width={width} height={(width * 9) / 16} />}
    </View>
  );
}

/** Skipping doesn't mark the tutorial as read, so it opens again at the next attempt. */
function useConnect(device: TrackerDevice, componentId: string, tutorial: Tutorial) {
  const dispatch = useDispatch();
  async function leaveAndConnect() {
    await pop(componentId);
    dispatch(connectDevice(device));
  }
  return ({ skip }: { skip: boolean }) => {
    const { readCustStateKey, thirdPartyAlertEnabled } = tutorial;
    if (!skip && readCustStateKey) dispatch(updateReadState(getNewReadStateObj(readCustStateKey, false)));
    if (thirdPartyAlertEnabled) dispatch(showThirdPartyPopup({ device, componentId }));
    else markHandled(leaveAndConnect());
  };
}

function TrackerTutorial({ device, componentId }: Props & { device: TrackerDevice }) {
  const { bottom } = useSafeAreaInsets();
  const language = useSelector(getLanguage);
  const tutorial: Tutorial = useSelector((state: RootState) => getTrackerTutorials(state)[device] ?? emptyRecord);
  const { skipLabel, skipBtn, setupBtn } = useSelector(getTrackerTutorialConfig);
  const connect = useConnect(device, componentId, tutorial);

  const inLanguage = (text: MultiLanguageText | undefined) => resolveMultiLangStringByLang(text, language);
  const notes = inLanguage(tutorial.notes);
  const steps = (tutorial.steps ?? emptyList).map(({ heading, content }) => ({
    heading: inLanguage(heading),
    content: inLanguage(content),
  }));
  return (
    <ScrollView style={styles.page} contentContainerStyle={{ paddingBottom: bottom + 24 }}>
      {inLanguage(tutorial.videoId) !== "" && <Video videoId={tutorial.videoId} />}
      <View style={styles.skipRow}>
        <JovText style={styles.skipLabel}>{inLanguage(skipLabel)}</JovText>
        <PillButton
          isOutlined
          label={inLanguage(skipBtn)}
          style={styles.skipButton}
          onPress={() => connect({ skip: true })}
        />
      </View>
      <View style={styles.content}>
        {notes !== "" && <JovText style={styles.notes}>{notes}</JovText>}
        <TutorialStep itemList={steps} />
        <PillButton label={inLanguage(setupBtn)} style={styles.button} onPress={() => connect({ skip: false })} />
      </View>
    </ScrollView>
  );
}

/** Returns the tutorial screen of a source. Each source needs its own, since links open screens by name. */
export const trackerTutorial = (device: TrackerDevice) => (props: Props) => (
  <TrackerTutorial {...props} device={device} />
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: "$white" },
  video: { width: "100%", aspectRatio: 16 / 9, backgroundColor: "$black" },
  skipRow: {
    flexDirection: "row",
    alignItems: "center",
    gap: 16,
    paddingVertical: 12,
    paddingHorizontal: 16,
    borderBottomWidth: 1,
    borderBottomColor: "$borderColor",
  },
  skipLabel: { flex: 1, color: "$textColor", lineHeight: 22 },
  skipButton: { minWidth: 80, minHeight: 40, paddingHorizontal: 16 },
  content: { paddingTop: 24, paddingHorizontal: 16 },
  notes: { marginBottom: 24, color: "#666666", fontSize: "$fontSizeCaption1", lineHeight: 18 },
  button: { marginTop: 8, alignSelf: "center" },
});
