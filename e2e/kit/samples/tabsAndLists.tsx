/*
 * These samples show tabs, avatars, feature and service cards, and the privileges list with
 * made-up content. The constants near the top are built once at load, with their wording and press
 * handlers, and several samples share them. Strip and Privileges are small stateful hosts: they
 * hold the selected tab, and Privileges also the refresh state, then pass value and setter down to
 * the component on show. Presses, tab changes and refreshes go to the press log, where a test or a
 * person can see them.
 */
import { type ComponentProps, useState } from "react";
import { View } from "react-native";
import { RefreshControl } from "@/platform/input/RefreshControl";
import { Avatar } from "@/vimo-mobile-stylesheet/Avatar";
import { Container } from "@/vimo-mobile-stylesheet/Container";
import { FeatureSection } from "@/vimo-mobile-stylesheet/FeatureSection";
import { MyPrivilegesList } from "@/vimo-mobile-stylesheet/MyPrivilegesList";
import type { PromoCardCompactProps } from "@/vimo-mobile-stylesheet/PromoCardCompact";
import { RoundIconButton } from "@/vimo-mobile-stylesheet/RoundIconButton";
import { ServiceCard } from "@/vimo-mobile-stylesheet/ServiceCard";
import { ServiceCardList } from "@/vimo-mobile-stylesheet/ServiceCardList";
import { Tabs } from "@/vimo-mobile-stylesheet/Tabs";
import { logPress } from "../presses";
import { Dark, FullWidth, pressLogger, type Samples, Screen, text } from "../sample";

/**
 * Builds one entry for FeatureSection. The title is also what a press logs, so the logged word
 * follows the language of the page. isNew is false unless the caller passes true.
 */
const feature = (iconKey: string, title: string, isNew = false) => ({
  iconKey,
  title,
  isNew,
  onPress: pressLogger(title),
});

/**
 * Only the first entry is marked as new. One sample passes all five; another takes slice(0, 2),
 * which leaves "Make a claim" and "Find a doctor" and shows how the section copes with a short
 * list.
 */
const insurance = [
  feature("policyservice/make-a-claim", text("Make a claim", "提出索償"), true),
  feature("policyservice/find-a-doctor", text("Find a doctor", "尋找醫生")),
  feature("policyservice/payment-history", text("Payment history", "繳費記錄")),
  feature("policyservice/benefit-coverage", text("Benefits and coverage", "保障範圍")),
  feature("policyservice/manage-fund", text("Manage investments", "管理投資")),
];
/**
 * Both FeatureSection samples pass all five of these, so only the number of insurance features
 * differs between them.
 */
const health = [
  feature("healthservice/mind-health", text("Mind health", "心理健康")),
  feature("healthservice/jov-nurse-hotline", text("Teleconsultation", "視像診症")),
  feature("healthservice/maternity-care", text("Maternity care", "產前產後護理")),
  feature("healthservice/wellness-offers", text("Wellness offers", "健康優惠")),
  feature("healthservice/value-added-services", text("Value-added services", "增值服務")),
];

/**
 * Has the shape of both ServiceCard's props, where it is spread, and one item of ServiceCardList.
 * Only the first service has a red dot and a press handler; the other two show that both may be
 * left out.
 */
const claims = {
  title: text("Claims", "索償"),
  services: [
    {
      iconKey: "policyservice/make-a-claim",
      label: text("Make a claim", "提出索償"),
      redDot: true,
      onPress: pressLogger("claim"),
    },
    { iconKey: "policyservice/claim-history", label: text("Claim history", "索償紀錄") },
    {
      iconKey: "policyservice/application-status",
      label: text("Application status", "申請進度查詢"),
    },
  ],
};
/**
 * None of these services has a press handler, so pressing them logs nothing from here.
 */
const policies = {
  title: text("Policies", "保單"),
  services: [
    { iconKey: "policyservice/my-policy", label: text("My policies", "我的保單") },
    { iconKey: "policyservice/pay-premium", label: text("Pay premium", "繳付保費") },
  ],
};
const doctors = {
  title: text("Doctors and hospitals", "醫生及醫院"),
  services: [
    { iconKey: "policyservice/hospital-search", label: text("Find a hospital", "尋找醫院") },
    {
      iconKey: "policyservice/china-hospital-search",
      label: text("Hospitals in mainland China", "中國內地醫院"),
    },
  ],
};

/**
 * The index sets the discount and the logged name: offer(3) reads "Save 30%" and logs "offer 3".
 * Keep it at 10 or below, or the saving passes 100%. When used directly in map it also receives
 * the array position, which it ignores, so the values 1 to 5 give 10% to 50%. The picture address
 * is built from the page's own origin, so this needs a browser window.
 */
const offer = (index: number): PromoCardCompactProps => ({
  title: text("Travel insurance", "旅遊保險"),
  description: text(`Save ${index * 10}% on annual travel cover`, `全年旅遊保險可獲 ${index * 10}% 折扣`),
  src: { uri: `${window.location.origin}/content/pictures/travel-wide.jpg` },
  dateTime: text("Until 31 March", "優惠期至 3 月 31 日"),
  ctaLabelText: text("See the offer", "查看優惠"),
  onPress: pressLogger(`offer ${index}`),
});

/**
 * Hosts Tabs with a selection of its own. The label doubles as the tab's key, so the labels within
 * one strip must differ. The look props are spread first, so tabs, value and onChange set here win
 * even though the type would let a caller pass them.
 */
function Strip({ labels, ...look }: { labels: string[] } & Partial<ComponentProps<typeof Tabs>>) {
  const [value, setValue] = useState("");
  return (
    <FullWidth>
      <Container noPaddingTop>
        <Tabs
          {...look}
          tabs={labels.map((label) => ({ key: label, label }))}
          value={value}
          onChange={(key, index) => {
            logPress(`tab ${index}`);
            // Tabs shows the value it is given, so the new key has to be stored here for the
            // selection to move.
            setValue(key);
          }}
        />
      </Container>
    </FullWidth>
  );
}

/**
 * Hosts the privileges list with two tabs and a simulated refresh. The fixed screen height and the
 * flex of the inner view give the list a bounded area to scroll in. The second tab starts with an
 * entry flagged as loading, followed by offers of 60% to 90%, so a placeholder and finished cards
 * appear together.
 */
function Privileges() {
  // Must be one of the keys of myPrivilegesOffer below, "events" or "offers", since it is passed
  // on as the selected tab.
  const [tab, setTab] = useState("events");
  const [isRefreshing, setRefreshing] = useState(false);
  // Nothing is fetched: the list content stays the same, and only the refreshing flag goes on and
  // then off again.
  const refresh = () => {
    logPress("refresh");
    setRefreshing(true);
    // Keeps the indicator up for 1.5 seconds, long enough to be seen, and then clears the flag so
    // that the control can return to rest.
    setTimeout(() => setRefreshing(false), 1500);
  };
  return (
    <Screen height={480}>
      <View style={{ flex: 1, paddingHorizontal: 16 }}>
        <MyPrivilegesList
          myPrivilegesOffer={{
            events: { label: text("Events and campaigns", "活動及推廣"), content: [1, 2, 3, 4, 5].map(offer) },
            offers: {
              label: text("Offers", "優惠"),
              content: [{ title: "loading", loading: true }, offer(6), offer(7), offer(8), offer(9)],
            },
          }}
          selectedTab={tab}
          setSelectedTab={setTab}
          refreshControl={
            <RefreshControl
              refreshing={isRefreshing}
              onRefresh={refresh}
              title={text("Refreshing", "正在更新")}
              titleColor="#666666"
            />
          }
        />
      </View>
    </Screen>
  );
}

/**
 * Shared by the three avatars. The first has a gender and both press handlers, the second a gender
 * only, and the third neither, with a name long enough to strain the layout.
 */
const hello = text("Good Morning", "早晨");

export const samples: Samples = {
  Tabs: {
    "two that share the width, with a line": () => (
      <Strip disableScroll divider labels={[text("Events and campaigns", "活動及推廣"), text("Offers", "優惠")]} />
    ),
    "white, on a dark ground": () => (
      <Dark>
        <Strip
          disableScroll
          color="#ffffff"
          labels={[text("Events", "活動"), text("Products and offers", "產品及優惠")]}
        />
      </Dark>
    ),
    "underlined, more than fit": () => (
      <Strip
        labels={[
          text("Health", "健康資訊"),
          text("Travel and leisure", "旅遊及消閒活動"),
          text("Shopping", "購物優惠"),
          text("Food and drink", "餐飲美食推介"),
        ]}
      />
    ),
    // varient travels through Strip's look props to Tabs, so its spelling has to match the prop
    // name that Tabs declares. disableScroll is left out here, as in the underlined sample with
    // more tabs than fit.
    pills: () => (
      <Strip
        varient="pill"
        labels={[
          text("All", "全部"),
          text("Claims", "索償"),
          text("Policies", "保單"),
          text("Doctors and hospitals", "醫生及醫院"),
          text("Wellness", "健康生活"),
        ]}
      />
    ),
  },
  Avatar: {
    "for her, for him, for anyone with a long name": () => (
      <View style={{ gap: 16 }}>
        <Avatar
          message={hello}
          username={text("Chan Siu Ming", "陳小明")}
          userGender="F"
          iconOnPress={pressLogger("picture")}
          nameOnPress={pressLogger("name")}
        />
        <Avatar message={hello} username={text("Wong Ka Ho", "黃家豪")} userGender="M" />
        <Avatar message={hello} username="Alexandra Konstantinopoulou-Featherstonehaugh" />
      </View>
    ),
  },
  FeatureSection: {
    "five and five": () => <FeatureSection insuranceFeatures={insurance} healthFeatures={health} />,
    "two insurance features, filled up": () => (
      <FeatureSection insuranceFeatures={insurance.slice(0, 2)} healthFeatures={health} />
    ),
  },
  RoundIconButton: {
    "without and with a badge": () => (
      <View style={{ flexDirection: "row", gap: 40, padding: 16 }}>
        <RoundIconButton
          iconKey="policyservice/ehealth-card"
          aria-label={text("Health card", "醫療卡")}
          onPress={pressLogger("card")}
        />
        {["center", "left"].map((badgePosition) => (
          <RoundIconButton
            key={badgePosition}
            iconKey="policyservice/ehealth-card"
            badgeTitle={text("Health card", "醫療卡")}
            badgeBackgroundColor="#00008f"
            badgePosition={badgePosition}
          />
        ))}
      </View>
    ),
  },
  ServiceCard: {
    "three services, one of them new": () => <ServiceCard {...claims} />,
  },
  ServiceCardList: {
    "three groups": () => (
      <Screen height={420}>
        <View style={{ flex: 1, paddingTop: 16, paddingHorizontal: 16 }}>
          <ServiceCardList items={[claims, policies, doctors]} allLabel={text("All", "全部")} />
        </View>
      </Screen>
    ),
  },
  MyPrivilegesList: {
    "two lists, pulled down to refresh": () => <Privileges />,
  },
};
