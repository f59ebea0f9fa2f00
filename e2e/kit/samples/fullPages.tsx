import { useState } from "react";
import { Banner } from "@/vimo-mobile-stylesheet/Banner";
import { FullScreenOverlay } from "@/vimo-mobile-stylesheet/FullScreenOverlay";
import { PreLoginBanner, type PreLoginBannerItem } from "@/vimo-mobile-stylesheet/PreLoginBanner";
import { RequestPermissionScreen } from "@/vimo-mobile-stylesheet/RequestPermissionScreen";
import { VimoText } from "@/vimo-mobile-stylesheet/VimoText";
import { note } from "../presses";
import { FullWidth, pressed, type Samples, Screen, text } from "../sample";

const picture = (file: string) => `${window.location.origin}/content/pictures/${file}.jpg`;

const banners: PreLoginBannerItem[] = [
  {
    id: "travel",
    imageSrc: picture("harbour-tall"),
    theme: "light",
    title: text("Travel light, covered well", "輕裝出行，保障周全"),
    description: text("20% off annual travel cover", "全年旅遊保險八折優惠"),
    deeplink: "duvir://vimo-webview/openLink",
  },
  {
    id: "sleep",
    imageSrc: picture("morning-tall"),
    title: text("Mind health", "心理健康"),
    description: text("Seven habits that help you fall asleep", "七個助您安然入睡的好習慣"),
  },
];

function BeforeLogin({ banners }: { banners: PreLoginBannerItem[] }) {
  const [index, setIndex] = useState(0);
  return (
    <FullWidth>
      <PreLoginBanner
        banners={banners}
        currentIndex={index}
        setCurrentIndex={setIndex}
        language={text("EN", "中文")}
        setLanguage={(language) => note(`language ${language}`)}
        bannerOnPress={(link) => note(`banner ${link}`)}
      />
    </FullWidth>
  );
}

export const samples: Samples = {
  FullScreenOverlay: {
    "with both links": () => (
      <Screen height={640}>
        <FullScreenOverlay
          topRightBtnLabel={text("Skip", "略過")}
          onPressTopRightBtn={pressed("skip")}
          topIllustrationKey="illustration/general-successful"
          bottomCtaBtnLabel={text("Back to home", "返回主頁")}
          onPressBottomBtn={pressed("home")}
          secondaryBottomCtaBtnLabel={text("See your claims", "查看索償記錄")}
          onPressSecondaryBottomBtn={pressed("claims")}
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
      <Screen height={740}>
        <RequestPermissionScreen
          topRightBtnLabel={text("Skip", "略過")}
          onPressTopRightBtn={pressed("skip")}
          topIllustrationKey="illustration/general-enable-notifications"
          title={text("Never miss an update", "緊貼最新消息")}
          description={text("Turn on notifications to hear from us in time.", "開啟通知，讓您及時收到我們的消息。")}
          items={[
            {
              iconKey: "functional/dollar",
              title: text("Payments", "繳費及賠償"),
              description: text(
                "When a premium is due and when a claim has been paid",
                "保費到期及賠償到帳時即時通知您",
              ),
            },
            {
              iconKey: "functional/alert",
              title: text("Important news", "重要通知"),
              description: text("Typhoon arrangements of our clinics and offices", "診所及客戶中心的颱風安排"),
            },
            {
              iconKey: "functional/notification",
              title: text("Offers for you", "專屬優惠"),
              description: text("Health days, vouchers and discounts", "健康日、禮券及折扣"),
            },
          ]}
          bottomCtaBtnLabel={text("Turn on notifications", "開啟通知")}
          onPressBottomBtn={pressed("turn on")}
        />
      </Screen>
    ),
    "for biometrics": () => (
      <Screen height={600}>
        <RequestPermissionScreen
          topIllustrationKey="illustration/general-enable-faceid"
          title={text("Sign in with a look", "刷臉即可登入")}
          description={text(
            "Use Face ID in place of your passcode. Your face stays on this phone and is never sent to us.",
            "以 Face ID 代替密碼登入。您的面容資料只儲存在此手機內，絕不會傳送給我們。",
          )}
          bottomCtaBtnLabel={text("Use Face ID", "使用 Face ID")}
        />
      </Screen>
    ),
  },
  Banner: {
    "with a picture": () => (
      <Banner
        bannerImage={{ uri: picture("trail-wide") }}
        title={text("Walk and be rewarded", "步行賺獎賞")}
        description={text("Connect your watch and collect points.", "連接手錶，儲存積分。")}
        buttonText={text("Connect", "連接")}
        onButtonPress={pressed("connect")}
      />
    ),
  },
  PreLoginBanner: {
    "on a dark and on a light picture": () => <BeforeLogin banners={banners} />,
    "while they load": () => <BeforeLogin banners={[]} />,
  },
};
