/*
 * Builds examples of buttons, tabs, reminders and text links, keyed by component and then by
 * state. They are plain elements with fixed props, except for the tabs, which need an owner for
 * the selected index and get it from a small stateful component. Rows of feature buttons are cut
 * from one shared list.
 */
import { useState } from "react";
import { View } from "react-native";
import { FeatureButton } from "@/vimo-mobile-stylesheet/FeatureButton";
import { FeatureButtonHorizontal } from "@/vimo-mobile-stylesheet/FeatureButtonHorizontal";
import { LanguageButton } from "@/vimo-mobile-stylesheet/LanguageButton";
import { ReminderMessage } from "@/vimo-mobile-stylesheet/ReminderMessage";
import { Tab } from "@/vimo-mobile-stylesheet/Tab";
import { Textlink } from "@/vimo-mobile-stylesheet/Textlink";
import { Dark, pressLogger, type Samples, text } from "../sample";

/**
 * Pairs of icon key and title; as const keeps them fixed pairs instead of loose string arrays. The
 * icon key doubles as the React key, so it must be unique. FeatureButton takes slice(0, 4) and
 * FeatureButtonHorizontal takes slice(3), so the fourth entry appears in both, and an entry added
 * at the end would widen the horizontal row.
 */
const features = [
  ["policyservice/make-a-claim", text("Make a claim", "提出索償")],
  ["policyservice/find-a-doctor", text("Find a doctor", "尋找醫生")],
  ["policyservice/payment-history", text("Payment history", "繳費記錄")],
  ["healthservice/mind-health", text("Mind health", "心理健康")],
  ["policyservice/benefit-coverage", text("Benefits and coverage", "保障範圍")],
] as const;

/**
 * Makes the tabs work as a group: a press stores that tab's index, and the new render passes
 * isActive to the matching tab alone. Titles serve as React keys, so they must differ within one
 * strip.
 */
function Strip({ varient, titles }: { varient?: string; titles: string[] }) {
  // Starts at the first tab. The state belongs to one mounted strip, so the examples don't affect
  // each other.
  const [active, setActive] = useState(0);
  return (
    <View style={{ flexDirection: "row" }}>
      {titles.map((title, index) => (
        <Tab
          key={title}
          varient={varient}
          title={title}
          index={index}
          isActive={index === active}
          onPress={() => setActive(index)}
        />
      ))}
    </View>
  );
}

/**
 * In the row of four, index % 2 === 1 marks the second and fourth buttons as new, and the fourth
 * also gets its own badge title. The reminders come back as a bare array without a wrapping view,
 * which is why each needs a key.
 */
export const samples: Samples = {
  LanguageButton: {
    "on white, on a dark ground": () => (
      <View style={{ alignItems: "flex-start", gap: 8 }}>
        <LanguageButton currentLanguage={text("EN", "中文")} onPress={pressLogger("language")} />
        <Dark>
          <LanguageButton theme="light" currentLanguage={text("EN", "中文")} />
        </Dark>
      </View>
    ),
  },
  Tab: {
    "underlined, two": () => <Strip titles={[text("For you", "為您推薦"), text("All offers", "所有優惠")]} />,
    "underlined, three": () => (
      <Strip titles={[text("Health", "健康"), text("Travel and leisure", "旅遊及消閒"), text("Shopping", "購物")]} />
    ),
    // Differs from the underlined strips only in varient, which they leave undefined so that Tab
    // uses its own default.
    pills: () => (
      <Strip varient="pill" titles={[text("All", "全部"), text("Health", "健康"), text("Travel", "旅遊")]} />
    ),
  },
  FeatureButton: {
    "four in a row": () => (
      <View style={{ flexDirection: "row", paddingTop: 8 }}>
        {features.slice(0, 4).map(([iconKey, title], index) => (
          <FeatureButton
            key={iconKey}
            iconKey={iconKey}
            title={title}
            isNew={index % 2 === 1}
            badgeTitle={index === 3 ? text("SOON", "即將") : undefined}
            onPress={pressLogger(title)}
            style={{ flex: 1 }}
          />
        ))}
      </View>
    ),
  },
  FeatureButtonHorizontal: {
    "two side by side": () => (
      <View style={{ flexDirection: "row", gap: 16 }}>
        {features.slice(3).map(([iconKey, title]) => (
          <FeatureButtonHorizontal key={iconKey} iconKey={iconKey} title={title} onPress={pressLogger(title)} />
        ))}
      </View>
    ),
  },
  ReminderMessage: {
    "a short and a long one": () =>
      [
        text("Your premium is due on 5 March", "您的保費將於三月五日到期"),
        text(
          "Please upload the receipt of your visit to the clinic on 12 February, so that we can pay your claim",
          "請上載您於二月十二日到診所求診的收據，以便我們盡快處理您的索償申請並發放賠償",
        ),
      ].map((message, index) => (
        <ReminderMessage
          key={message}
          id={String(index)}
          message={message}
          msgOnPress={pressLogger("reminder")}
          msgDismissOnPress={pressLogger("dismiss")}
        />
      )),
  },
  Textlink: {
    "with icons, in a colour": () => (
      <View style={{ alignItems: "flex-start", gap: 8 }}>
        <Textlink
          title={text("See all", "查看全部")}
          rightIconKey="functional/arrow-right"
          onPress={pressLogger("link")}
        />
        <Textlink title={text("Call us", "致電我們")} leftIconKey="functional/phone" />
        <Textlink title={text("Terms and conditions", "條款及細則")} titleColor="#333333" />
      </View>
    ),
  },
};
