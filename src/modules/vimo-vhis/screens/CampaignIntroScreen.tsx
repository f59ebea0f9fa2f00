// Introduces the step bonus to customers who could join it.
import { Image, ScrollView, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { useDispatch, useSelector } from "react-redux";
import { dismissAllModals } from "@/framework/navigation/navigationService";
import { getLanguage } from "@/framework/system/getLanguage";
import { t } from "@/framework/texts";
import { deepLinkFormat } from "@/net/deepLinkFormat";
import { resolveMultiLangStringByLang } from "@/net/multiLanguage";
import { stillUnlocked } from "@/net/stillUnlocked";
import { useAnnouncement } from "@/platform/accessibility/useAnnouncement";
import { markHandled } from "@/platform/markHandled";
import { openTokenLink } from "@/src/shared/links/openSecretLink";
import { onCloseDisclaimer } from "@/src/shared/stepBonus/actions/consentActions";
import * as selectors from "@/src/shared/stepBonus/selectors";
import { JovText } from "@/vimo-mobile-stylesheet/app/JovText";
import { JovTouchableOpacity } from "@/vimo-mobile-stylesheet/app/jovTouchables";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { getRulesDeepLinkUrl, getRulesMemDeepLink } from "../pageLinks";
import { reportIntroPress } from "../reports";
import { type TermsPageProps, useTermsPage } from "../useTermsPage";
import "../texts";

const picture = require("@/src/utils/assets/images/illusHealthChallenges.png");

type GetLink = Parameters<typeof openTokenLink>[0];

const getTermsLink: GetLink = (state) => deepLinkFormat(selectors.getMultiPolicyTncDeepLink(state), getLanguage(state));

async function leaveFor(getLink: GetLink): Promise<void> {
  await stillUnlocked(dismissAllModals());
  await openTokenLink(getLink);
}

/** Replaces the first occurrence of each placeholder. */
const fill = (text: string, values: Readonly<Record<string, unknown>>): string =>
  Object.entries(values).reduce((filled, [name, value]) => filled.replace(`{${name}}`, () => String(value)), text);

function usePageTexts() {
  const step = useSelector(selectors.getStep);
  const bonus = useSelector(selectors.getBonusDay);
  return {
    title: useSelector(selectors.getTitle),
    planName: useSelector(selectors.getTrellanProName),
    light: fill(useSelector(selectors.getMessageLight), { step }),
    bold: fill(useSelector(selectors.getMessageBold), { step, bonus }),
  };
}

function useButtons() {
  const { title } = useSelector(selectors.getQuestionButton);
  return [
    { label: useSelector(selectors.getButtonGetStart), getLink: getTermsLink, look: "filled" },
    { label: useSelector(selectors.getButtonRNR), getLink: getRulesDeepLinkUrl, look: "outlined" },
    {
      label: resolveMultiLangStringByLang(title, useSelector(getLanguage)),
      getLink: getRulesMemDeepLink,
      look: "link",
    },
  ] as const;
}

export function CampaignIntroScreen(props: TermsPageProps) {
  const dispatch = useDispatch();
  const { top, bottom } = useSafeAreaInsets();
  const close = useTermsPage(props, () => dispatch(onCloseDisclaimer()), "dark", dismissAllModals);
  const { title, planName, light, bold } = usePageTexts();
  useAnnouncement(title);
  return (
    <View style={[styles.page, { paddingTop: top }]}>
      <JovTouchableOpacity gaEnabled gaText={t("UI_CLOSE")} onPress={close} style={styles.close}>
        <JovText style={styles.linkText}>{t("UI_CLOSE")}</JovText>
      </JovTouchableOpacity>
      <ScrollView
        bounces={false}
        overScrollMode="never"
        contentContainerStyle={[styles.content, { paddingBottom: bottom + 24 }]}
      >
        <Image source={picture} style={styles.picture} />
        <JovText role="heading" style={styles.title}>
          {title}
        </JovText>
        {planName ? <JovText style={styles.planName}>{planName}</JovText> : null}
        {light ? <JovText style={styles.message}>{light}</JovText> : null}
        {bold ? <JovText style={[styles.message, styles.bold]}>{bold}</JovText> : null}
        <View style={styles.buttons}>
          {useButtons().map(({ label, getLink, look }) => (
            <JovTouchableOpacity
              key={look}
              gaEnabled
              gaText={label}
              accessibilityRole={look === "link" ? "link" : "button"}
              style={[styles.button, styles[look]]}
              onPress={() => {
                reportIntroPress(label);
                markHandled(leaveFor(getLink));
              }}
            >
              <JovText style={look === "filled" ? styles.filledText : styles.linkText}>{label}</JovText>
            </JovTouchableOpacity>
          ))}
        </View>
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: "$white" },
  close: { alignSelf: "flex-end", minHeight: 44, justifyContent: "center", paddingHorizontal: 20 },
  content: { alignItems: "center", gap: 12, paddingHorizontal: 20 },
  picture: { width: 228, height: 206, borderRadius: 16 },
  title: {
    marginTop: 8,
    color: "$textColor",
    fontSize: "$fontSizeH2",
    fontWeight: "bold",
    lineHeight: 32,
    textAlign: "center",
  },
  planName: { color: "$vimoAppColor", fontWeight: "600", lineHeight: 22, textAlign: "center" },
  message: { color: "$textColor", lineHeight: 23, textAlign: "center" },
  bold: { fontWeight: "bold" },
  buttons: { alignItems: "center", gap: 12, marginTop: 12 },
  button: { minHeight: 44, alignItems: "center", justifyContent: "center", paddingVertical: 8, paddingHorizontal: 16 },
  filled: {
    width: 240,
    borderWidth: 2,
    borderColor: "$vimoAppColor",
    borderRadius: 22,
    backgroundColor: "$vimoAppColor",
  },
  outlined: { width: 240, borderWidth: 2, borderColor: "$vimoAppColor", borderRadius: 22 },
  link: {},
  filledText: { color: "$white", fontWeight: "600", lineHeight: 20, textAlign: "center" },
  linkText: { color: "$vimoAppColor", fontWeight: "600", lineHeight: 20, textAlign: "center" },
});
