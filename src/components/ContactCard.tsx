// The insurer's phone number, email and postal address. A press starts a call or an email.
import { View } from "react-native";
import { makeCallHandler } from "@/net/phones";
import { openUrl } from "@/platform/links/links";
import { JovTouchableOpacity } from "@/vimo-mobile-stylesheet/app/jovTouchables";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { VimoCard } from "@/vimo-mobile-stylesheet/VimoCard";
import { VimoIcon } from "@/vimo-mobile-stylesheet/VimoIcon";
import { VimoText } from "@/vimo-mobile-stylesheet/VimoText";
import { VimoTheme } from "@/vimo-mobile-stylesheet/VimoTheme";

/** Lets a long email address break after its "@", and keeps the groups of a phone number together. */
const breakable = (text: string) => text.replace("@", "@\u200b").replace(/(\d) (?=\d)/g, "$1\u00a0");

/** Limits how far the texts grow, since the icons beside them don't. */
const MAX_TEXT_SCALE = 1.5;

interface RowProps {
  iconKey: string;
  label?: string;
  /** The name in analytics, if it isn't `label`. */
  tag?: string;
  onPress?(): void;
}

function Row({ iconKey, label = "", tag = label, onPress }: RowProps) {
  const content = (
    <>
      <VimoIcon iconKey={iconKey} width={24} height={24} color={VimoTheme.primary} />
      <VimoText
        name={`BodyTextL/short-paragraph-15em/Left/${onPress ? "Indigo" : "MineShaft"}`}
        maxFontSizeMultiplier={MAX_TEXT_SCALE}
        wrapperStyle={styles.label}
      >
        {breakable(label)}
      </VimoText>
    </>
  );
  if (!onPress) return <View style={styles.row}>{content}</View>;
  return (
    <JovTouchableOpacity gaEnabled gaText={tag} onPress={onPress} style={[styles.row, styles.line]}>
      {content}
    </JovTouchableOpacity>
  );
}

interface ContactCardProps {
  phone?: string;
  phoneLabel?: string;
  phoneTag?: string;
  email?: string;
  emailLabel?: string;
  address?: string;
  /** Called before the phone or email app opens. */
  onContact(method: "phone" | "email"): void;
}

export function ContactCard({ phone, email, address, onContact, ...labels }: ContactCardProps) {
  const call = () => {
    onContact("phone");
    makeCallHandler(phone ?? "");
  };
  const write = () => {
    onContact("email");
    openUrl(`mailto:${email}`);
  };
  return (
    <VimoCard style={styles.card}>
      {phone && <Row iconKey="functional/phone" label={labels.phoneLabel} tag={labels.phoneTag} onPress={call} />}
      {email && <Row iconKey="functional/email" label={labels.emailLabel} onPress={write} />}
      {address && <Row iconKey="functional/location" label={address} />}
    </VimoCard>
  );
}

const styles = StyleSheet.create({
  card: { paddingVertical: 4 },
  row: { flexDirection: "row", alignItems: "flex-start", minHeight: 48, paddingVertical: 12, gap: 16 },
  line: { alignItems: "center" },
  label: { flex: 1 },
});
