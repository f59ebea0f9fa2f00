/*
 * Builds examples of fields for choosing and of the language button, keyed by component and then
 * by state. The choosing fields share one list of options and report choices to logPress, without
 * feeding a new value back. The language button reads from a Redux store, so its example is
 * wrapped in a Provider with a small store made here.
 */
import { configureStore } from "@reduxjs/toolkit";
import { View } from "react-native";
import { Provider } from "react-redux";
import { USER_CHANGE_LOCALE } from "@/framework/actionTypes";
import { Select } from "@/platform/dialogs/Select";
import { ChoiceField } from "@/src/components/ChoiceField";
import { LanguageButtonWithPicker } from "@/src/components/LanguageButtonWithPicker";
import { RadioButton } from "@/src/components/RadioButton";
import { VimoDropdown } from "@/src/components/VimoDropdown";
import { language } from "../address";
import { logPress } from "../presses";
import { Dark, type Samples, text } from "../sample";

/**
 * The payload is optional because Redux also sends actions of its own through the reducer, such as
 * the one at store creation, and those carry none.
 */
interface ChangeLocale {
  type: string;
  payload?: { lang: string };
}

/** A small store in place of the app's, with the profile's language. */
const profile = configureStore({
  // Other actions, and a change without payload, return the same state object, so nothing counts
  // as changed. A locale change logs the language and builds a new state with the same nesting.
  // The cast does not check lang at run time, so it must be a value that language can hold. The
  // store lives at module level: both buttons share it, and a chosen language outlasts a remount.
  reducer: (state = { persistedReducer: { "vimo-profile": { language } } }, { type, payload }: ChangeLocale) => {
    if (type !== USER_CHANGE_LOCALE || !payload) return state;
    logPress(`language ${payload.lang}`);
    return { persistedReducer: { "vimo-profile": { language: payload.lang as typeof language } } };
  },
});

/**
 * Label for the ChoiceField and VimoDropdown examples, which are given no visible caption here.
 */
const visit = text("Type of consultation", "求診類別");
/**
 * The examples select by value, so "gp", "specialist" and "physio" must stay in step with their
 * value and defaultValue props. The examples with a placeholder use slice(1) to leave out the
 * first entry, which stands for no particular choice.
 */
const clinics = [
  { label: text("Any kind of visit", "所有求診類別"), value: "" },
  { label: text("General practitioner", "普通科醫生"), value: "gp" },
  {
    label: text("Specialist with a letter of referral from your doctor", "專科醫生（需由主診醫生發出轉介信）"),
    value: "specialist",
  },
  { label: text("Physiotherapy", "物理治療"), value: "physio" },
];

/**
 * Select reports in two steps, onChange for a turn and onDone for the end, and each logs its own
 * words so the order can be told from the log.
 */
export const samples: Samples = {
  RadioButton: {
    "off, on, large, dimmed": () => (
      <View style={{ flexDirection: "row", alignItems: "center", gap: 16 }}>
        <RadioButton />
        <RadioButton checked />
        <RadioButton checked size={30} />
        <RadioButton style={{ opacity: 0.5 }} />
      </View>
    ),
  },
  ChoiceField: {
    "with a placeholder, and disabled": () => (
      <View style={{ gap: 8 }}>
        <ChoiceField
          items={clinics.slice(1)}
          placeholder={text("Select type of consultation", "選擇求診類別")}
          value=""
          onChoose={(value) => logPress(`chosen "${value}"`)}
          aria-label={visit}
        />
        <ChoiceField items={clinics} value="physio" disabled onChoose={logPress} aria-label={visit} />
      </View>
    ),
  },
  VimoDropdown: {
    // Starts from "gp", which is the General practitioner entry; a callback with "physio" logs:
    // chosen "physio".
    default: () => (
      <VimoDropdown
        itemList={clinics}
        defaultValue="gp"
        callBack={(value) => logPress(`chosen "${value}"`)}
        aria-label={visit}
      />
    ),
    "in a frame of the caller's, with a long choice": () => (
      <VimoDropdown
        itemList={clinics}
        defaultValue="specialist"
        callBack={(value) => logPress(`chosen "${value}"`)}
        aria-label={visit}
        containerStyle={{ paddingVertical: 12, borderBottomWidth: 1, borderColor: "#cccccc" }}
      />
    ),
  },
  Select: {
    "with a placeholder, and disabled": () => (
      <View style={{ gap: 8 }}>
        <Select
          items={clinics.slice(1)}
          placeholder={text("Select type of consultation", "請選擇求診類別")}
          doneText={text("Done", "完成")}
          onChange={(value) => logPress(`turned to "${value}"`)}
          onDone={() => logPress("done")}
        />
        <Select items={clinics} value="physio" disabled doneText={text("Done", "完成")} />
      </View>
    ),
  },
  LanguageButtonWithPicker: {
    "on a dark ground, on white": () => (
      <Provider store={profile}>
        <View style={{ flexDirection: "row", alignItems: "center", gap: 16 }}>
          <Dark>
            <LanguageButtonWithPicker isPrelogin />
          </Dark>
          <LanguageButtonWithPicker isPrelogin theme="dark" />
        </View>
      </Provider>
    ),
  },
};
