import { useState } from "react";
import { TextInput, type TextInputProps, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { useDispatch, useSelector } from "react-redux";
import { GOOGLE_ANALYTICS_EVENTS } from "@/framework/actionTypes";
import { getLanguage } from "@/framework/system/getLanguage";
import { type TextKey, t } from "@/framework/texts";
import { getLoginId } from "@/net/auth/tokenClaims";
import { resolveMultiLangStringByLang } from "@/net/multiLanguage";
import { LiveRegion } from "@/platform/accessibility/LiveRegion";
import { uuid } from "@/platform/crypto/uuid";
import { KeyboardScrollView } from "@/platform/input/keyboard";
import { ChoiceField } from "@/src/components/ChoiceField";
import { ConfiguredHtml, followInPlace } from "@/src/components/ConfiguredHtml";
import { LoadingView } from "@/src/components/LoadingView";
import { getIsSubmittingMeetOurConsultantForm, getLeadFormConfig, type LeadForm } from "@/src/shared/offers/selectors";
import { followOutside } from "@/src/shared/partners/htmlTexts";
import { JovText } from "@/vimo-mobile-stylesheet/app/JovText";
import { JovTouchableOpacity } from "@/vimo-mobile-stylesheet/app/jovTouchables";
import { maxFontSizeMultiplier, StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { definition } from "../definition";
import { leadForms } from "./leadForms";
import {
  CONTACT_TIMES,
  COUNTRY_CODES,
  enterMobile,
  getContactTimeKey,
  initialValues,
  isChinaCode,
  type LeadField,
  type LeadValues,
  validate,
} from "./leadValues";
import "@/framework/spokenTexts";

const ALL_FIELDS: readonly LeadField[] = ["name", "email", "countryCode", "mobile", "preferredContactTime"];

/**
 * The form's values and errors. A field's error is shown after the customer has left the field, and all errors after a
 * press on the button. The button is disabled while there are errors, but not before the customer has entered something
 * or left a field.
 */
function useLeadValues() {
  const loginId = useSelector(getLoginId);
  const [values, setValues] = useState(() => initialValues(loginId));
  const [touched, setTouched] = useState<ReadonlySet<LeadField>>(new Set());
  const [isValidated, setIsValidated] = useState(false);
  const [transactionId, setTransactionId] = useState(uuid);
  const errors = validate(values);
  return {
    values,
    /**
     * Identifies the lead. Stays the same until the customer changes something: if they send the form again after a
     * failure, the insurer may already have the first one, and must be able to recognise it.
     */
    transactionId,
    errors,
    change(part: Partial<LeadValues>) {
      setValues((current) => ({ ...current, ...part }));
      setTransactionId(uuid());
      setIsValidated(true);
    },
    touch(...fields: readonly LeadField[]) {
      setTouched((current) => new Set([...current, ...fields]));
      setIsValidated(true);
    },
    errorOf: (field: LeadField) => (touched.has(field) ? errors[field] : undefined),
    isWrong: isValidated && Object.keys(errors).length > 0,
  };
}

/** Hidden from screen readers, because the field has the same label. */
const Label = ({ name, isRequired = false }: { name: TextKey; isRequired?: boolean }) => (
  <JovText aria-hidden style={styles.fieldLabel}>
    {isRequired ? "*" : ""}
    {t(name)}
  </JovText>
);

const required = (name: TextKey) => t("UI_SPOKEN_REQUIRED", { field: t(name) });

/** Keeps its height without an error, so that nothing moves. */
const FieldError = ({ name }: { name?: TextKey }) => (
  <LiveRegion says={name ? t(name) : ""}>
    <JovText aria-hidden={!name} style={styles.error}>
      {name ? t(name) : " "}
    </JovText>
  </LiveRegion>
);

const Field = (props: TextInputProps) => (
  <TextInput
    {...props}
    placeholderTextColor="#757575"
    maxFontSizeMultiplier={maxFontSizeMultiplier}
    style={[styles.input, props.style]}
  />
);

interface Props {
  form: LeadForm;
  /** The page that opened the form. For analytics. */
  leadSource?: string;
}

export function LeadFormScreen({ form, leadSource = "" }: Props) {
  const dispatch = useDispatch();
  const { bottom } = useSafeAreaInsets();
  const language = useSelector(getLanguage);
  /**
   * True once the customer has sent the form on this screen. `isSubmitting` in the state may be about the other form,
   * or about an earlier visit.
   */
  const [hasSubmitted, setSubmitted] = useState(false);
  const isSubmitting = useSelector(getIsSubmittingMeetOurConsultantForm) && hasSubmitted;
  const { messageHtml, disclaimer } = useSelector((state: Parameters<typeof getLanguage>[0]) =>
    getLeadFormConfig(state, form),
  );
  const { values, transactionId, errors, change, touch, errorOf, isWrong } = useLeadValues();
  const { submit, screenName, label } = leadForms[form];

  const onSubmit = () => {
    touch(...ALL_FIELDS);
    if (Object.keys(errors).length > 0) return;
    const payload = {
      event: "trackEvent",
      eventCategory: "lead submission",
      eventAction: `${definition.moduleName}/${screenName}`,
      eventLabel: label(leadSource) + transactionId,
    };
    dispatch({ type: GOOGLE_ANALYTICS_EVENTS, payload });
    setSubmitted(true);
    dispatch(submit({ ...values, transactionId }));
  };

  return (
    <View style={styles.page}>
      {isSubmitting ? <LoadingView /> : null}
      <KeyboardScrollView contentContainerStyle={[styles.content, { paddingBottom: 32 + bottom }]}>
        <ConfiguredHtml
          html={resolveMultiLangStringByLang(messageHtml, language)}
          textStyle={{ fontSize: 24, fontWeight: "bold", color: "#333333" }}
          onLink={followInPlace}
        />

        <Label name="UI_MEET_OUR_CONSULTANT_NAME" isRequired />
        <Field
          aria-label={required("UI_MEET_OUR_CONSULTANT_NAME")}
          placeholder={t("MEET_OUR_CONSULTANT_NAME_FIELD_PLACEHOLDER")}
          autoComplete="name"
          value={values.name}
          onChangeText={(name) => change({ name })}
          onBlur={() => touch("name")}
        />
        <FieldError name={errorOf("name")} />

        <Label name="UI_MEET_OUR_CONSULTANT_EMAIL" />
        <Field
          aria-label={t("UI_MEET_OUR_CONSULTANT_EMAIL")}
          placeholder={t("MEET_OUR_CONSULTANT_EMAIL_FIELD_PLACEHOLDER")}
          inputMode="email"
          autoComplete="email"
          autoCapitalize="none"
          value={values.email}
          onChangeText={(email) => change({ email })}
          onBlur={() => touch("email")}
        />
        <FieldError />

        <Label name="UI_MEET_OUR_CONSULTANT_MOBILE" isRequired />
        <View style={styles.row}>
          <View style={styles.code}>
            <ChoiceField
              aria-label={t("UI_MEET_OUR_CONSULTANT_MOBILE")}
              items={COUNTRY_CODES.map((code) => ({ label: code, value: code }))}
              value={values.countryCode}
              onChoose={(countryCode) => change({ countryCode })}
            />
          </View>
          <Field
            aria-label={required("UI_MEET_OUR_CONSULTANT_MOBILE")}
            placeholder={t("MEET_OUR_CONSULTANT_MOBILE_FIELD_PLACEHOLDER")}
            inputMode="tel"
            inputAccessoryViewButtonLabel={t("UI_DONE")}
            value={values.mobile}
            onChangeText={(text) => change(enterMobile(values, text))}
            onBlur={() => touch("mobile")}
            style={styles.mobile}
          />
        </View>
        {isChinaCode(values.countryCode) ? (
          <JovText style={styles.caption}>{t("UI_MEET_OUR_CONSULTANT_PREFERRED_CONTACT_TIME_CAPTION")}</JovText>
        ) : null}
        <FieldError name={errorOf("mobile")} />

        <Label name="UI_MEET_OUR_CONSULTANT_PREFERRED_CONTACT_TIME" />
        <ChoiceField
          aria-label={t("UI_MEET_OUR_CONSULTANT_PREFERRED_CONTACT_TIME")}
          items={CONTACT_TIMES.map((value) => ({ label: t(getContactTimeKey(value)), value }))}
          value={values.preferredContactTime}
          onChoose={(preferredContactTime) => change({ preferredContactTime })}
        />

        <JovText style={styles.required}>* {t("UI_MEET_OUR_CONSULTANT_REQUIRED_FIELDS")}</JovText>
        <ConfiguredHtml
          html={resolveMultiLangStringByLang(disclaimer, language)}
          textStyle={{ fontSize: 12, color: "#333333" }}
          onLink={followOutside}
        />
        <JovTouchableOpacity
          style={[styles.button, isWrong && styles.disabled]}
          disabled={isWrong}
          gaEnabled
          gaText={t("UI_MEET_OUR_CONSULTANT_SUBMIT")}
          onPress={onSubmit}
        >
          <JovText style={styles.buttonText}>{t("UI_MEET_OUR_CONSULTANT_SUBMIT")}</JovText>
        </JovTouchableOpacity>
      </KeyboardScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: "$white" },
  content: { padding: 16 },
  fieldLabel: { marginTop: 12, marginBottom: 6, fontSize: 14, lineHeight: 20, fontWeight: "600", color: "#333333" },
  input: {
    minHeight: 50,
    paddingVertical: 12,
    paddingHorizontal: 15,
    borderWidth: 1,
    borderColor: "$grayBorderColor",
    borderRadius: 8,
    fontFamily: "$fontFamilyRegular",
    fontSize: 16,
    color: "#333333",
  },
  row: { flexDirection: "row", gap: 8 },
  // `minWidth` fits the longest code in one line, even on the narrowest phones.
  code: { flex: 1, minWidth: 104 },
  mobile: { flex: 1.75, minWidth: 0 },
  error: { minHeight: 18, marginTop: 4, fontSize: 14, lineHeight: 18, color: "$errortextColor" },
  caption: { marginTop: 8, fontSize: 14, lineHeight: 20, color: "$purpleishBlue" },
  required: { marginVertical: 16, fontSize: 12, lineHeight: 16, color: "#5f5f5f" },
  button: {
    minHeight: 48,
    justifyContent: "center",
    marginTop: 24,
    borderRadius: 24,
    backgroundColor: "$vimoAppColor",
  },
  disabled: { backgroundColor: "$grayBorderColor" },
  buttonText: { fontWeight: "bold", textAlign: "center", color: "$white" },
});
