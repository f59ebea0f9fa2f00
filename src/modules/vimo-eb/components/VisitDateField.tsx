import dayjs from "dayjs";
import { useState } from "react";
import { t } from "@/framework/texts";
import { DatePicker } from "@/platform/dialogs/DatePicker";
import { IconsSelector } from "@/src/components/IconsSelector";
import { JovText } from "@/vimo-mobile-stylesheet/app/JovText";
import { JovTouchableOpacity } from "@/vimo-mobile-stylesheet/app/jovTouchables";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { changeClaim } from "../claim/changeClaim";
import { consultationDays } from "../claim/consultationDays";
import { claimStyles } from "./claimStyles";
import { useClaim } from "./withClaim";
import "../claim/texts";

/** The field for the day of the visit. */
export function VisitDateField({ "aria-label": label }: { "aria-label": string }) {
  const { id, initForm, form } = useClaim();
  const [isOpen, setIsOpen] = useState(false);
  const { min, max } = consultationDays(initForm, form.patientId);
  const date = form.consultationDate && dayjs(form.consultationDate);
  const placeholder = t("UI_EB_MAKE_CLAIM_EXPANSION_CONSULTATION_DATE_PLACEHOLDER");
  const text = date ? date.format("DD/MM/YYYY") : placeholder;

  const confirm = (day: Date) => {
    setIsOpen(false);
    // 10 a.m. in UTC is the same day from Hawaii to New Zealand. The customer may send the claim from abroad.
    const moment = Date.UTC(day.getFullYear(), day.getMonth(), day.getDate(), 10);
    changeClaim(id, { consultationDate: new Date(moment).toISOString() });
  };
  return (
    <>
      <JovTouchableOpacity
        aria-label={`${label}, ${text}`}
        gaEnabled
        gaText={placeholder}
        onPress={() => setIsOpen(true)}
        style={[claimStyles.input, styles.field]}
      >
        <JovText style={[claimStyles.text, styles.text, !date && styles.placeholder]}>{text}</JovText>
        <IconsSelector set="MaterialIcons" name="date-range" style={styles.icon} />
      </JovTouchableOpacity>
      <DatePicker
        visible={isOpen}
        // Without the star that marks required fields.
        label={label.replace("*", "")}
        value={date ? date.toDate() : max}
        min={min}
        max={max}
        confirm={t("UI_CONFIRM")}
        cancel={t("UI_CANCEL")}
        onConfirm={confirm}
        onCancel={() => setIsOpen(false)}
      />
    </>
  );
}

const styles = StyleSheet.create({
  field: { flexDirection: "row", alignItems: "center", gap: 8 },
  text: { flex: 1 },
  placeholder: { color: "#696869" },
  icon: { color: "$vimoAppColor", fontSize: 24 },
});
