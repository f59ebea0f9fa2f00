// The insurer's contact details in `PreLoginSettingsScreen`, with a section for each line of business.
import { View } from "react-native";
import { useSelector } from "react-redux";
import { getLanguage } from "@/framework/system/getLanguage";
import type { TextKey } from "@/framework/texts";
import { type MultiLanguageText, resolveMultiLangStringByLang } from "@/net/multiLanguage";
import { ContactCard } from "@/src/components/ContactCard";
import { sendGaEventSupportContact } from "@/src/shared/analytics/actions/sendGaEventSupportContact";
import { styles } from "@/src/shared/settings/styles";
import { useTexts } from "@/src/utils/useTexts";
import { JovText } from "@/vimo-mobile-stylesheet/app/JovText";
import {
  getEbContactInfo,
  getGIContactInfo,
  getIndividualPolicyContactInfo,
  getTenholtContactInfo,
} from "../selectors";
import type { ContactEntry, Contacts } from "../types";

/** Analytics events identify a number by its English text. */
const tagOf = (tel: MultiLanguageText | undefined) => resolveMultiLangStringByLang(tel, "en");

function Contact({ tel, callNumber, email, address }: ContactEntry) {
  const language = useSelector(getLanguage);
  return (
    <ContactCard
      phone={callNumber}
      phoneLabel={resolveMultiLangStringByLang(tel, language)}
      phoneTag={tagOf(tel)}
      email={email}
      emailLabel={email}
      address={resolveMultiLangStringByLang(address, language)}
      onContact={sendGaEventSupportContact}
    />
  );
}

interface Props {
  headingKey: TextKey;
  contacts: Contacts;
  isFirst?: boolean;
}

function ContactSection({ headingKey, contacts, isFirst }: Props) {
  const text = useTexts();
  return (
    <View style={[styles.contactBlock, isFirst && styles.headerRowSpace]}>
      {isFirst && (
        <JovText role="heading" style={[styles.headerText, styles.headerRowSpace2]}>
          {text("UI_PRELOGIN_SETTINGS_HELP")}
        </JovText>
      )}
      <JovText role="heading" style={styles.headerTextSemiBold}>
        {text(headingKey)}
      </JovText>
      {contacts.map((contact) => (
        <Contact key={JSON.stringify(contact)} {...contact} />
      ))}
    </View>
  );
}

export const EbContactSection = () => (
  <ContactSection headingKey="UI_PRELOGIN_SETTINGS_EB" contacts={useSelector(getEbContactInfo)} isFirst />
);
export const IndividualPolicyContactSection = () => (
  <ContactSection
    headingKey="UI_PRELOGIN_SETTINGS_INDIVIDUAL_POLICY"
    contacts={useSelector(getIndividualPolicyContactInfo)}
  />
);
export const TenholtContactSection = () => (
  <ContactSection headingKey="UI_PRELOGIN_SETTINGS_TENHOLT" contacts={useSelector(getTenholtContactInfo)} />
);
export const GiContactSection = () => (
  <ContactSection headingKey="UI_PRELOGIN_SETTINGS_GI" contacts={useSelector(getGIContactInfo)} />
);
