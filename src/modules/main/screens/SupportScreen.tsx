// How to reach the insurer before signing in, and what support needs to know of this app.
import { useEffect, useState } from "react";
import { Image, ScrollView, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { useDispatch, useSelector } from "react-redux";
import type { RootState } from "@/framework/state";
import { getLanguage } from "@/framework/system/getLanguage";
import {
  getPostLoginModuleConfigVersion,
  getPreLoginModuleConfigVersion,
  getSupportInfo,
} from "@/framework/system/systemSelectors";
import { t } from "@/framework/texts";
import type { TopBarProps } from "@/framework/wrappers/topBarOptions";
import { makeCallHandler } from "@/net/phones";
import type { SupportRecord } from "@/platform/content";
import { openUrl } from "@/platform/links";
import { LoadingView } from "@/src/components/LoadingView";
import { getAppBuild } from "@/src/utils/appBuild";
import { assetsMapping } from "@/src/utils/assets/assetsMapping";
import { JovTouchableOpacity } from "@/vimo-mobile-stylesheet/app/jovTouchables";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { VimoCard } from "@/vimo-mobile-stylesheet/VimoCard";
import { VimoIcon } from "@/vimo-mobile-stylesheet/VimoIcon";
import { VimoText } from "@/vimo-mobile-stylesheet/VimoText";
import { VimoTheme } from "@/vimo-mobile-stylesheet/VimoTheme";
import { fetchSupportInfoRequest } from "../actions/requests";
import { sendGaEventSupportContact } from "../actions/sendGaEventSupportContact";
import { APIErrorView } from "../components/APIErrorView";

type Slice = NonNullable<SupportRecord["slices"]>[number];
type Contact = NonNullable<Slice["items"]>[number];

const PATIENCE_MS = 10_000;
/** Headings stay in proportion to the contacts, which have to fit beside their icons. */
const LARGEST_TEXT = 1.5;

/** Everything that tells one app from another, for whoever answers the call. */
const getVersions = (state: RootState): string =>
  [getAppBuild(state), getPreLoginModuleConfigVersion(state), getPostLoginModuleConfigVersion(state)]
    .filter(Boolean)
    .join(" / ");

interface RowProps {
  iconKey: string;
  label?: string;
  onPress?(): void;
}

function Row({ iconKey, label = "", onPress }: RowProps) {
  const content = (
    <>
      <VimoIcon iconKey={iconKey} width={24} height={24} color={VimoTheme.primary} />
      <VimoText
        name={`BodyTextL/short-paragraph-15em/Left/${onPress ? "Indigo" : "MineShaft"}`}
        maxFontSizeMultiplier={LARGEST_TEXT}
        wrapperStyle={styles.label}
      >
        {label}
      </VimoText>
    </>
  );
  if (!onPress) return <View style={styles.row}>{content}</View>;
  return (
    <JovTouchableOpacity gaEnabled gaText={label} onPress={onPress} style={[styles.row, styles.line]}>
      {content}
    </JovTouchableOpacity>
  );
}

function ContactCard({ contact }: { contact: Contact }) {
  const { phone, email, address } = contact;
  const call = () => {
    sendGaEventSupportContact("phone");
    makeCallHandler(phone ?? "");
  };
  const write = () => {
    sendGaEventSupportContact("email");
    openUrl(`mailto:${email}`);
  };
  return (
    <VimoCard style={styles.card}>
      {phone && <Row iconKey="functional/phone" label={contact["phone-label"]} onPress={call} />}
      {email && <Row iconKey="functional/email" label={contact["email-label"]} onPress={write} />}
      {address && <Row iconKey="functional/location" label={contact["address-label"]?.replaceAll("\\n", "\n")} />}
    </VimoCard>
  );
}

function Section({ primary, items = [] }: Slice) {
  return (
    <View style={styles.section}>
      <VimoText name="Title_L/LooseContent/Left/MineShaft" maxFontSizeMultiplier={LARGEST_TEXT} role="heading">
        {primary?.title}
      </VimoText>
      {items.map((contact) => (
        <ContactCard key={JSON.stringify(contact)} contact={contact} />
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
  const versions = useSelector(getVersions);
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
  const logo = assetsMapping.get("/assets/images/vimoby-jov-logo-blue-rgb.png");
  return (
    <ScrollView bounces={false} overScrollMode="never" contentContainerStyle={[styles.page, { paddingBottom: bottom }]}>
      {support.slices?.map((slice) => (
        <Section key={JSON.stringify(slice)} {...slice} />
      ))}
      <View style={styles.foot}>
        {logo && <Image source={logo} style={styles.logo} accessibilityLabel="Vimo by JOV" />}
        <VimoText name="Remarks-L/Center/DustyGrey" maxFontSizeMultiplier={LARGEST_TEXT}>
          {`${t("UI_USER_PROFILE_APP_VERSION")} ${versions}`}
        </VimoText>
      </View>
    </ScrollView>
  );
}
const styles = StyleSheet.create({
  page: { flexGrow: 1, paddingTop: 24, paddingHorizontal: 16 },
  section: { marginBottom: 24, gap: 8 },
  card: { paddingVertical: 4 },
  row: { flexDirection: "row", alignItems: "flex-start", minHeight: 48, paddingVertical: 12, gap: 16 },
  line: { alignItems: "center" },
  label: { flex: 1 },
  foot: { flexGrow: 1, alignItems: "center", justifyContent: "flex-end", paddingVertical: 24, gap: 8 },
  logo: { width: 128, height: 20 },
});
