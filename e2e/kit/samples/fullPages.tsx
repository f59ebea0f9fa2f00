/*
 * Builds examples of components that fill a page or its width, set in frames from the sample
 * helpers. Full-screen ones sit in a Screen of fixed height, and the login banner sits in a
 * FullWidth frame. The banner needs its current index held outside, so a small stateful component
 * does that. Handlers given here only log, so pressing a button leaves the page as it is.
 */
import { useState } from "react";
import { Banner } from "@/vimo-mobile-stylesheet/Banner";
import { FullScreenOverlay } from "@/vimo-mobile-stylesheet/FullScreenOverlay";
import { PreLoginBanner, type PreLoginBannerItem } from "@/vimo-mobile-stylesheet/PreLoginBanner";
import { RequestPermissionScreen } from "@/vimo-mobile-stylesheet/RequestPermissionScreen";
import { VimoText } from "@/vimo-mobile-stylesheet/VimoText";
import { logPress } from "../presses";
import { FullWidth, pressLogger, type Samples, Screen, text } from "../sample";

/**
 * Takes the file name with its suffix, such as "firstTrail-wide" or "checkUp-poster", because both
 * wide pictures and posters are used here.
 */
const picture = (file: string) => `${window.location.origin}/content/pictures/${file}.jpg`;

/**
 * The two entries differ on purpose in their optional fields: the first sets theme and deeplink,
 * the second omits both. Keep one of each when editing, or the example no longer covers the
 * defaults.
 */
const banners: PreLoginBannerItem[] = [
  {
    id: "travel",
    imageSrc: picture("lightLuggage-poster"),
    theme: "light",
    title: text("Travel light, covered well", "輕裝出行，保障周全"),
    description: text("20% off annual travel cover", "全年旅遊保險八折優惠"),
    deeplink: "duvir://vimo-webview/openLink",
  },
  {
    id: "sleep",
    imageSrc: picture("checkUp-poster"),
    title: text("Mind health", "心理健康"),
    description: text("Seven habits that help you fall asleep", "七個助您安然入睡的好習慣"),
  },
];

/**
 * Holds the index for PreLoginBanner: the banner calls setCurrentIndex, the state changes, and the
 * new currentIndex comes back as a prop. The language is not held: setLanguage only logs, so the
 * label stays as it was. The banners prop hides the module's list of the same name, which lets the
 * loading example pass an empty one.
 */
function BeforeLogin({ banners }: { banners: PreLoginBannerItem[] }) {
  // Starts at 0 for an empty list too, where no banner has that index, so PreLoginBanner has to
  // cope with an index that points at nothing.
  const [index, setIndex] = useState(0);
  // The link is logged as received, so a call without one would log: banner undefined.
  return (
    <FullWidth>
      <PreLoginBanner
        banners={banners}
        currentIndex={index}
        setCurrentIndex={setIndex}
        language={text("EN", "中文")}
        setLanguage={(language) => logPress(`language ${language}`)}
        bannerOnPress={(link) => logPress(`banner ${link}`)}
      />
    </FullWidth>
  );
}

/**
 * Shared by both permission screens, though only the one for notifications attaches a handler to
 * it.
 */
const later = text("Remind me later", "稍後提醒");

/**
 * Heights follow the content: the notification screen, with three items under its description,
 * gets 844, while the one for biometrics has no items and gets 700. The latter passes no handlers
 * at all, and its description holds a double line break to part two paragraphs. The overlay
 * example fills both bottom links, and each handler there has its own label, so the log tells
 * which one was pressed.
 */
export const samples: Samples = {
  FullScreenOverlay: {
    "with both links": () => (
      <Screen height={640}>
        <FullScreenOverlay
          topRightBtnLabel={text("Skip", "略過")}
          onPressTopRightBtn={pressLogger("skip")}
          topIllustrationKey="illustration/general-successful"
          bottomCtaBtnLabel={text("Back to home", "返回主頁")}
          onPressBottomBtn={pressLogger("home")}
          secondaryBottomCtaBtnLabel={text("See your claims", "查看索償紀錄")}
          onPressSecondaryBottomBtn={pressLogger("claims")}
        >
          <VimoText name="SmallModuleTitle/LooseContent/Center/MineShaft">
            {text("Your claim has been sent", "您的索償申請已提交")}
          </VimoText>
        </FullScreenOverlay>
      </Screen>
    ),
  },
  RequestPermissionScreen: {
    "for notifications": () => (
      <Screen height={844}>
        <RequestPermissionScreen
          topRightBtnLabel={later}
          onPressTopRightBtn={pressLogger("later")}
          topIllustrationKey="illustration/general-enable-notifications"
          title={text("Don't miss a beat", "不要錯過我們的資訊")}
          description={text(
            "Stay on top of your policy with Push Notifications!",
            "透過推送通知隨時了解您的保單狀況！",
          )}
          items={[
            {
              iconKey: "functional/dollar",
              title: text("Premiums Payment Reminder", "繳交保費提醒"),
              description: text(
                "Receive timely reminders about premium due dates, ensuring the continual coverage of your policy",
                "提前收到繳交保費通知，確保您的保單維持生效，以及其保障得以延續",
              ),
            },
            {
              iconKey: "functional/alert",
              title: text("Policy Renewal Notification", "保單續保通知"),
              description: text(
                "Get notified in advance about upcoming policy renewals",
                "接收最新續保資訊及最新優惠，以方便更新保單。",
              ),
            },
            {
              iconKey: "functional/notification",
              title: text("Exclusive Limited-time Offers", "獨家限時優惠"),
              description: text(
                "Be the first to receive selected offers, limited-time discounts and other privileges personalized for you.",
                "率先收到特選優惠、限時折扣以及其他為您而設的豐富禮遇。",
              ),
            },
          ]}
          bottomCtaBtnLabel={text("ENABLE PUSH NOTIFICATIONS", "啟用推送通知")}
          onPressBottomBtn={pressLogger("turn on")}
        />
      </Screen>
    ),
    "for biometrics": () => (
      <Screen height={700}>
        <RequestPermissionScreen
          topRightBtnLabel={later}
          topIllustrationKey="illustration/general-enable-faceid"
          title={text("Faster and more secure access", "更迅速和安全的登入")}
          description={text(
            "After enabling Face ID, you can simply log in to Vimo by JOV with just a glance at your phone!\n\nRest assured, Face ID authentication directly connects to your mobile device.",
            "啟用Face ID後，只須面向您的手機即可登入Vimo by JOV！\n\n請放心，Face ID 認證會直接與您的流動裝置銜接。",
          )}
          bottomCtaBtnLabel={text("Enable Face ID Login", "啟用 Face ID 登入")}
        />
      </Screen>
    ),
  },
  Banner: {
    "with a picture": () => (
      <Banner
        bannerImage={{ uri: picture("firstTrail-wide") }}
        title={text("Walk and be rewarded", "步行賺獎賞")}
        description={text("Connect your watch and collect points.", "連接手錶，儲存積分。")}
        buttonText={text("Connect", "連接")}
        onButtonPress={pressLogger("connect")}
      />
    ),
  },
  PreLoginBanner: {
    "on a dark and on a light picture": () => <BeforeLogin banners={banners} />,
    "while they load": () => <BeforeLogin banners={[]} />,
  },
};
