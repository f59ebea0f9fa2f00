// The end of the page: how to use the service, remarks, contacts, terms, and a button back to the list.
import { View } from "react-native";
import { t } from "@/framework/texts";
import type { MultiLanguageText } from "@/net/multiLanguage";
import { resolveMultiLangStringByLang } from "@/net/multiLanguage";
import { formatPhoneNumber, makeCallHandler } from "@/net/phones";
import type { PrivilegesTncDesc } from "@/src/shared/offers/privilegesTypes";
import { JovAdvText, JovText } from "@/vimo-mobile-stylesheet/app/JovText";
import { JovTouchableOpacity } from "@/vimo-mobile-stylesheet/app/jovTouchables";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import * as read from "../../privilegesSelectors";
import { VimoStep } from "../VimoStep";
import { BlockTitle } from "./BlockTitle";
import { blockStyles } from "./blockStyles";
import { type DetailsPage, SERVICES_INTRODUCTION } from "./page";

interface Props {
  page: DetailsPage;
}

/**
 * The analytics event for presses on steps, contacts and terms. The button in MorePrivileges
 * reports "trackEvent" instead.
 */
const CLICK = "clickServiceIntro";

/**
 * One set of instructions. The suffix picks the set in the configuration, and the title, steps and
 * remark are all read with the same suffix so that they belong together. Without a title or
 * without steps nothing is shown, not even the remark.
 */
function Steps({ page, suffix }: Props & { suffix: "" | "2" }) {
  const { source } = page;
  const text = (value?: MultiLanguageText) => resolveMultiLangStringByLang(value, source.language);
  const title = read.getStepTitle(source, suffix);
  const steps = read.getSteps(source, suffix);
  const remark = text(read.getStepRemarks(source, suffix));
  if (!title || steps.length === 0) return null;
  return (
    <View style={blockStyles.block}>
      <BlockTitle>{title}</BlockTitle>
      <VimoStep
        htmlMode
        itemList={steps.map(({ item }) => text(item))}
        onGaTag={(label) => page.tag(CLICK, SERVICES_INTRODUCTION, label)}
      />
      {remark ? <JovAdvText style={[blockStyles.text, styles.afterSteps]}>{remark}</JovAdvText> : null}
    </View>
  );
}

/**
 * The two sets are independent: if one is not configured, its Steps renders nothing and the other
 * still appears.
 */
export const HowToUse = ({ page }: Props) => (
  <>
    <Steps page={page} suffix="" />
    <Steps page={page} suffix="2" />
  </>
);

/**
 * Shows nothing without a remark. The title is optional, and missing content counts as an empty
 * list. Paragraphs have no id, so their resolved text serves as the key.
 */
export function Remark({ page: { source } }: Props) {
  const remark = read.getRemark(source);
  if (!remark) return null;
  const title = resolveMultiLangStringByLang(remark.title, source.language);
  const paragraphs = (remark.content ?? []).map((text) => resolveMultiLangStringByLang(text, source.language));
  return (
    <View style={blockStyles.block}>
      {title ? <BlockTitle style={styles.remarkTitle}>{title}</BlockTitle> : null}
      {paragraphs.map((paragraph) => (
        <JovText key={paragraph} style={[blockStyles.text, styles.after]}>
          {paragraph}
        </JovText>
      ))}
    </View>
  );
}

/** The configured text contains "{contactUs}" where the link belongs. */
function ContactUs({ page }: Props) {
  const { source } = page;
  // "Please {contactUs} for help" gives "Please " and " for help", with the link drawn between
  // them. If the marker is missing, the whole text lands in the first part, the second is
  // undefined, and the link follows at the end.
  const [before, after] = read.getEnquiryDescription(source, 0).split("{contactUs}");
  const label = read.getEnquiryLinkLabel(source);
  const press = () => {
    page.tag(CLICK, SERVICES_INTRODUCTION, label);
    page.open(read.getEnquiryLink(source));
  };
  return (
    <JovText style={blockStyles.text}>
      {before}
      <JovText style={blockStyles.link} onPress={press}>
        {label}
      </JovText>
      {after}
    </JovText>
  );
}

/**
 * Builds one sentence from three pieces of text with up to two numbers between them: piece 0,
 * number 0, piece 1, number 1, piece 2, full stop. All of it sits in one text element, so it wraps
 * like a normal sentence.
 */
function Phones({ page }: Props) {
  const { source } = page;
  const phone = (index: 0 | 1) => {
    // An empty number leaves out its link, but the pieces of text around it stay. Analytics gets
    // the number as configured, while the customer sees the formatted one.
    const number = read.getTel(source, index);
    const press = () => {
      page.tag(CLICK, SERVICES_INTRODUCTION, number);
      // The configured number may contain brackets.
      makeCallHandler(number.replace(/[()]/g, ""));
    };
    return number ? (
      <JovText style={blockStyles.link} gaEnabled gaText="Call" onPress={press}>
        {formatPhoneNumber(number)}
      </JovText>
    ) : null;
  };
  return (
    <JovText style={blockStyles.text}>
      {read.getEnquiryDescription(source, 0)}
      {phone(0)}
      {read.getEnquiryDescription(source, 1)}
      {phone(1)}
      {read.getEnquiryDescription(source, 2)}
      {t("FULL_STOP")}
    </JovText>
  );
}

/**
 * A configured link takes precedence over the phone numbers. Both variants read description 0:
 * ContactUs expects the marker for the link in it, whereas Phones prints it unchanged as the start
 * of its sentence.
 */
export function Enquiry({ page }: Props) {
  const link = read.getEnquiryLink(page.source);
  return (
    <View style={blockStyles.block}>
      <BlockTitle>{read.getEnquiryTitle(page.source)}</BlockTitle>
      {link ? <ContactUs page={page} /> : <Phones page={page} />}
    </View>
  );
}

/**
 * Returns a fragment of strings and a link, so it must be placed inside a text element, as Terms
 * does. Each of the three parts may be missing.
 */
function TermsLink({ page, terms }: Props & { terms: PrivilegesTncDesc }) {
  const { language } = page.source;
  // Looks up the page's language directly, with no other language to fall back on. Without a title
  // there is no link, only the label and the tail.
  const title = terms.title?.[language] ?? "";
  const onPressTnC = () => {
    page.open(terms.deepLink);
    page.tag(CLICK, SERVICES_INTRODUCTION, title);
  };
  return (
    <>
      {terms.label?.[language]}
      {title ? (
        <JovText style={blockStyles.link} gaEnabled gaText={title} onPress={onPressTnC}>
          {title}
        </JovText>
      ) : null}
      {terms.labelTail?.[language]}
    </>
  );
}

export function Terms({ page }: Props) {
  const { source } = page;
  const terms = read.getTncDesc(source);
  // Checks the first entry only, because it opens the sentence. The second is optional: its
  // missing parts simply render nothing. Both calls of getTncDesc must return an object, since a
  // property of the result is read at once.
  if (!terms.label?.[source.language] || !terms.title?.[source.language]) return null;
  return (
    <JovText style={[blockStyles.text, styles.terms]}>
      <TermsLink page={page} terms={terms} />
      <TermsLink page={page} terms={read.getTncDesc(source, 1)} />
    </JovText>
  );
}

/**
 * Needs a title and a button label; the description is optional.
 */
export function MorePrivileges({ page }: Props) {
  const { source } = page;
  const title = read.getMorePrivilegesTitle(source);
  const label = read.getMorePrivilegesBtnText(source);
  const description = read.getMorePrivilegesDesc(source);
  if (!title || !label) return null;
  const clickMorePrivilegesBtnHandler = () => {
    page.tag("trackEvent", SERVICES_INTRODUCTION, label);
    // The tab completes the module name: a tab called "offers" gives "vimo-my-privileges/offers".
    // It is read when the button is pressed. The label is in capitals on the screen only, and
    // analytics gets it as configured.
    const moduleName = `vimo-my-privileges/${read.getMorePrivilegesTab(source)}`;
    page.open({ host: "vimo-my-privileges", query: { moduleName } });
  };
  return (
    <View style={[blockStyles.block, styles.more]}>
      <BlockTitle>{title}</BlockTitle>
      {description ? <JovText style={blockStyles.text}>{description}</JovText> : null}
      <JovTouchableOpacity style={styles.pill} gaEnabled gaText={label} onPress={clickMorePrivilegesBtnHandler}>
        <JovText style={styles.pillLabel}>{label.toUpperCase()}</JovText>
      </JovTouchableOpacity>
    </View>
  );
}

/**
 * The pill is 40 high at normal text size: 18 for the line, 2 x 10 padding and 2 x 1 border. Its
 * radius of 20 is half of that, which makes the ends round, so change these values together.
 */
const styles = StyleSheet.create({
  after: { marginTop: 8 },
  afterSteps: { marginTop: 16 },
  terms: { marginTop: 24 },
  remarkTitle: { fontSize: 20, lineHeight: 26, color: "#333333" },
  more: { paddingBottom: 80 },
  pill: {
    alignSelf: "flex-start",
    marginTop: 12,
    paddingVertical: 10,
    paddingHorizontal: 20,
    borderWidth: 1,
    borderColor: "$vimoAppColor",
    borderRadius: 20,
    backgroundColor: "$white",
  },
  pillLabel: { fontSize: 12, lineHeight: 18, fontWeight: "600", color: "$vimoAppColor" },
});
