// Shows how to reach the insurer before the sign-in, and the app's version for the support team.
import { useEffect, useMemo, useState } from "react";
import { ScrollView, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { useDispatch, useSelector } from "react-redux";
import { getLanguage } from "@/framework/system/getLanguage";
import { fetchSupportInfoRequest } from "@/framework/system/requests";
import { getSupportInfo } from "@/framework/system/systemSelectors";
import { t } from "@/framework/texts";
import { asRecord, asRecords, asText } from "@/net/readFields";
import { buildSetting } from "@/platform/device/buildSettings";
import type { SupportRecord } from "@/platform/vendors/content";
import { AppVersions } from "@/src/components/AppVersions";
import { ContactCard } from "@/src/components/ContactCard";
import { LoadingView } from "@/src/components/LoadingView";
import { UnavailablePage } from "@/src/components/Unavailable";
import { sendGaEventSupportContact } from "@/src/shared/analytics/actions/sendGaEventSupportContact";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { VimoText } from "@/vimo-mobile-stylesheet/VimoText";

type Slice = NonNullable<SupportRecord["slices"]>[number];

/** Drops fields that can't be read, so that the customer still sees the other contacts. */
const readSupport = asRecord<SupportRecord>({
  slices: asRecords<Slice>({
    primary: asRecord({ title: asText }),
    items: asRecords<Record<string, string | undefined>>({
      phone: asText,
      "phone-label": asText,
      email: asText,
      "email-label": asText,
      address: asText,
      "address-label": asText,
    }),
  }),
});

const MAX_WAIT_MS = 5000;
/** Limits the headings to the size of the contacts, which have to fit beside their icons. */
const MAX_TEXT_SCALE = 1.5;

function Section({ primary, items = [] }: Slice) {
  return (
    <View style={styles.section}>
      <VimoText name="Title_L/LooseContent/Left/MineShaft" maxFontSizeMultiplier={MAX_TEXT_SCALE} role="heading">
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

/** The hotlines that the app knows without the service. */
const hotlines = [
  { name: "UI_SUPPORT_GROUP_MEDICAL", number: buildSetting("GROUP_MEDICAL_HOTLINE") },
  { name: "UI_SUPPORT_PERSONAL_MEDICAL", number: buildSetting("PERSONAL_MEDICAL_HOTLINE") },
] as const;

/** Shown if the contacts can't be loaded. The customer can still call a hotline. */
const NoContacts = ({ onReload }: { onReload(): void }) => (
  <UnavailablePage onReload={onReload}>
    <View style={styles.hotlines}>
      {hotlines.map(({ name, number }) => (
        <ContactCard
          key={name}
          phone={`+852 ${number}`}
          phoneLabel={`${t(name)}: ${number.replace(/^(\d{4})(\d{4})$/, "$1 $2")}`}
          onContact={sendGaEventSupportContact}
        />
      ))}
    </View>
  </UnavailablePage>
);

export function SupportScreen() {
  const dispatch = useDispatch();
  const { bottom } = useSafeAreaInsets();
  const language = useSelector(getLanguage);
  const info = useSelector(getSupportInfo)?.[language];
  const support = useMemo(() => readSupport(info), [info]);

  // No action reports that the fetch has failed, so give up after a while.
  const [isLate, setLate] = useState(false);
  useEffect(() => {
    if (isLate) return;
    dispatch(fetchSupportInfoRequest());
    const timer = setTimeout(() => setLate(true), MAX_WAIT_MS);
    return () => clearTimeout(timer);
  }, [isLate, dispatch]);

  if (!support) return isLate ? <NoContacts onReload={() => setLate(false)} /> : <LoadingView />;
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
  hotlines: { alignSelf: "stretch", marginTop: 8, gap: 8 },
});
