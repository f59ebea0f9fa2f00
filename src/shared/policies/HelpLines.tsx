/*
 * Shows the remark at the foot of the list and, per matching insurer, a caption and a number to
 * call. `getCompanies` compares the hotline settings with the feature's policies in the store. The
 * component then looks up the number and the label of each company it returns, with the label in
 * the customer's language. Pressing a number passes it to `makeCallHandler`. If no company
 * matches, the remark is still shown.
 */
import { createSelector } from "@reduxjs/toolkit";
import { Fragment } from "react";
import { View } from "react-native";
import { useSelector } from "react-redux";
import type { RootState } from "@/framework/state";
import { getLanguage } from "@/framework/system/getLanguage";
import { t } from "@/framework/texts";
import { resolveMultiLangStringByLang } from "@/net/multiLanguage";
import { formatPhoneNumber, makeCallHandler } from "@/net/phones";
import { JovText } from "@/vimo-mobile-stylesheet/app/JovText";
import { JovTouchableOpacity } from "@/vimo-mobile-stylesheet/app/jovTouchables";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { policyCardStyles } from "./policyCardStyles";
import { getFeaturePolicies, getHelpLine, getPolicyMapping } from "./selectors";
import "./texts";

/** The companies that have a hotline and policies in the list, in the order of the hotlines. */
const getCompanies = createSelector(
  [
    getHelpLine,
    (state: RootState, featureId: string) => getFeaturePolicies(getPolicyMapping(state), featureId).policies,
  ],
  ({ helpLineNumber }, policies) => {
    // A record without a policy puts undefined into the set, which no key below can equal.
    const companies = new Set(policies.map(({ policy }) => policy?.entityCode));
    // Filtering the hotlines' keys instead of the policies sets the order and lists each company
    // once. With hotlines for LHK and LMA, and policies of LMA, LHK and LMA, the result is LHK,
    // LMA.
    return Object.keys(helpLineNumber ?? {}).filter((company) => companies.has(company));
  },
);

/** Hotlines that the customer can call if a policy is missing. */
export function HelpLines({ featureId }: { featureId: string }) {
  // `filter` makes a new array at each run. The memoized selector returns the old one while its
  // inputs are the same, so other changes in the store don't render the hotlines again.
  const companies = useSelector((state: RootState) => getCompanies(state, featureId));
  // Without the default for the labels, settings that have numbers but no labels would throw at
  // the caption's lookup.
  const { helpLineNumber = {}, helpLineLabel = {} } = useSelector(getHelpLine);
  const language = useSelector(getLanguage);
  return (
    <View style={styles.foot}>
      <JovText style={policyCardStyles.remarkText}>{t("UI_INSURANCE_REMARKS")}</JovText>
      {companies.length > 0 && <JovText style={policyCardStyles.helpText}>{t("UI_INSURANCE_HELPLINE")}</JovText>}
      {companies.map((company) => {
        // Companies are chosen by their key alone, so the number can be undefined. The row to
        // press is then left out, but the caption stays.
        const number = helpLineNumber[company];
        // The Macau number is shown below the Hong Kong one, and shares its caption.
        const hasCaption = company !== "LMA" || !companies.includes("LHK");
        // If LHK and LMA are both listed, LMA adds just its "(MO)" row. If LMA is alone, it gets
        // its own caption. The shared caption depends on LHK standing directly before LMA in the
        // settings.
        return (
          <Fragment key={company}>
            {hasCaption && (
              <View style={policyCardStyles.helpTextColumn}>
                <JovText aria-hidden style={policyCardStyles.helpTextItemPrefix}>
                  {"  •     "}
                </JovText>
                <JovText style={[policyCardStyles.helpTextItem, styles.caption]}>
                  {`${resolveMultiLangStringByLang(helpLineLabel[company], language)}: `}
                </JovText>
              </View>
            )}
            {number && (
              <JovTouchableOpacity
                accessibilityRole="link"
                onPress={() => makeCallHandler(number)}
                style={[policyCardStyles.helpTextColumn, styles.number]}
              >
                <JovText style={policyCardStyles.helpTextNumberPrefix}>
                  {`   -   ${company === "LMA" ? "(MO)" : "(HK)"} `}
                </JovText>
                <JovText style={policyCardStyles.helpTextNumber}>{formatPhoneNumber(number)}</JovText>
              </JovTouchableOpacity>
            )}
          </Fragment>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  foot: { paddingVertical: 24 },
  caption: { flex: 1 },
  /** High enough that customers don't press the other city's number by mistake. */
  number: { alignSelf: "flex-start", alignItems: "center", minHeight: 44 },
});
