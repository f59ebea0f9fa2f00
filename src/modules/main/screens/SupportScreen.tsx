// How to reach the insurer before signing in, and what support needs to know of this app.
import { useEffect, useState } from "react";
import { ScrollView, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { useDispatch, useSelector } from "react-redux";
import { getLanguage } from "@/framework/system/getLanguage";
import { getSupportInfo } from "@/framework/system/systemSelectors";
import { t } from "@/framework/texts";
import type { TopBarProps } from "@/framework/wrappers/topBarOptions";
import type { SupportRecord } from "@/platform/content";
import { APIErrorView } from "@/src/components/APIErrorView";
import { AppVersions } from "@/src/components/AppVersions";
import { ContactCard } from "@/src/components/ContactCard";
import { LoadingView } from "@/src/components/LoadingView";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { VimoText } from "@/vimo-mobile-stylesheet/VimoText";
import { fetchSupportInfoRequest } from "../actions/requests";
import { sendGaEventSupportContact } from "../actions/sendGaEventSupportContact";

type Slice = NonNullable<SupportRecord["slices"]>[number];

const PATIENCE_MS = 10_000;
/** Headings stay in proportion to the contacts, which have to fit beside their icons. */
const LARGEST_TEXT = 1.5;

function Section({ primary, items = [] }: Slice) {
  return (
    <View style={styles.section}>
      <VimoText name="Title_L/LooseContent/Left/MineShaft" maxFontSizeMultiplier={LARGEST_TEXT} role="heading">
        {primary?.title}
      </VimoText>
      {items.map((contact) => (
        <ContactCard
          key={JSON.stringify(contact)}
          phone={contact.phone}
          phoneLabel={contact["phone-label"]}
          email={contact.email}
          emailLabel={contact["email-label"]}
          address={contact.address && contact["address-label"]?.replaceAll("\\n", "\n")}
          onContact={sendGaEventSupportContact}
        />
      ))}
    </View>
  );
}

export function SupportScreen({
  componentId,
  topNavBarState,
  mergeTopNavBarOptions,
}: { componentId: string } & TopBarProps) {
  const dispatch = useDispatch();
  const { bottom } = useSafeAreaInsets();
  const language = useSelector(getLanguage);
  const support = useSelector(getSupportInfo)?.[language] as SupportRecord | undefined;
  const hasTitle = Boolean(topNavBarState.title.text);

  // Nothing tells that the fetch failed.
  const [isLate, setLate] = useState(false);
  useEffect(() => {
    if (isLate) return;
    dispatch(fetchSupportInfoRequest());
    const timer = setTimeout(() => setLate(true), PATIENCE_MS);
    return () => clearTimeout(timer);
  }, [isLate, dispatch]);

  // A link opens the screen without one.
  useEffect(() => {
    if (!hasTitle) mergeTopNavBarOptions(componentId, { topBar: { title: { text: t("UI_CONTACT_US_TITLE") } } });
  }, [hasTitle, componentId, mergeTopNavBarOptions]);

  if (!support) return isLate ? <APIErrorView onPress={() => setLate(false)} /> : <LoadingView />;
  return (
    <ScrollView bounces={false} overScrollMode="never" contentContainerStyle={[styles.page, { paddingBottom: bottom }]}>
      {support.slices?.map((slice) => (
        <Section key={JSON.stringify(slice)} {...slice} />
      ))}
      <AppVersions />
    </ScrollView>
  );
}
const styles = StyleSheet.create({
  page: { flexGrow: 1, paddingTop: 24, paddingHorizontal: 16 },
  section: { marginBottom: 24, gap: 8 },
});
