/*
 * Shows the kit's carousels and the tutorial with made-up cards, both with data and while they
 * load. `Banners` and `Offers` hold the current index, because their carousels get it from outside
 * and report each change through a callback. That callback logs the new index and stores it, which
 * draws the carousel again. Whether anything moves by itself depends on the address: only
 * /kit?part=carousels turns `autoplay` on.
 */
import { useState } from "react";
import { Text, View } from "react-native";
import { ArticleCardBanner, type ArticleItem } from "@/vimo-mobile-stylesheet/ArticleCardBanner";
import { type BannerItem, ImageBanner, type ImageBannerProps } from "@/vimo-mobile-stylesheet/ImageBanner";
import { PromoCardBanner, type PromoCardItem } from "@/vimo-mobile-stylesheet/PromoCardBanner";
import { TutorialPopUp } from "@/vimo-mobile-stylesheet/TutorialPopUp";
import { part } from "../address";
import { logPress } from "../presses";
import { FullWidth, pressLogger, type Samples, Screen, text } from "../sample";

/** The carousels move only on their own page. Among all samples they'd make each screenshot different. */
const autoplay = part === "carousels";

/**
 * Returns an image source with a full address: `picture("sleep")` points to
 * "/content/pictures/sleep-wide.jpg" on the page's own server.
 */
const picture = (name: string) => ({ uri: `${window.location.origin}/content/pictures/${name}-wide.jpg` });

/**
 * Banners use the "-poster" pictures, not the "-wide" ones from `picture`. The name also serves as
 * the id, so each name may appear only once.
 */
const banners: BannerItem[] = ["travel", "checkUp", "firstTrail"].map((name) => ({
  id: name,
  imageSrc: `${window.location.origin}/content/pictures/${name}-poster.jpg`,
}));

/**
 * The dates are out of order on purpose of the sample "newest first": by date, "sleep" (March)
 * comes before "walks" (February) and "check-up" (January). Keep them unsorted, or the sample no
 * longer shows any sorting.
 */
const articles: ArticleItem[] = [
  {
    uid: "check-up",
    title: text("What a yearly check-up tells you", "每年身體檢查告訴您甚麼"),
    description: text(
      "Which tests make sense at which age, and what they cost.",
      "不同年齡應做哪些檢查，以及所需費用。",
    ),
    category: text("Prevention", "預防"),
    readTime: 6,
    src: picture("travel"),
    publishDate: "2024-01-15",
  },
  {
    uid: "sleep",
    title: text("Seven habits that help you fall asleep", "七個助您安然入睡的好習慣"),
    description: text(
      "A regular hour, a cool room and no screen in bed make more of a difference than any pill.",
      "定時就寢、保持房間涼快、不在床上看手機，往往比安眠藥更有效。",
    ),
    category: text("Mind health", "心理健康"),
    readTime: 4,
    src: picture("sleep"),
    publishDate: "2024-03-02",
  },
  {
    uid: "walks",
    title: text("Three easy walks near the city", "三條市區附近的輕鬆步道"),
    description: text("With shade, water and a bus stop at the end.", "沿途有樹蔭及飲水設施，終點設有巴士站。"),
    category: text("Fitness", "健身"),
    readTime: 3,
    src: picture("firstTrail"),
    publishDate: "2024-02-10",
  },
];

/**
 * The cards differ in their optional fields, so that the layout can be seen with gaps. "walk" has
 * no `sequence` but is the only one with a time and a language, and "dental" has no
 * `ctaLabelText`.
 */
const offers: PromoCardItem[] = [
  {
    uid: "travel",
    title: text("Travel insurance", "旅遊保險"),
    description: text("Save 20% on annual travel cover", "全年旅遊保險首年保費八折優惠"),
    src: picture("travel"),
    ctaLabelText: text("Save 20%", "八折優惠"),
    sequence: 1,
    onPress: pressLogger("travel"),
  },
  {
    uid: "walk",
    title: text("Wellness days", "健康日"),
    description: text("A morning walk along the Peak with our health coaches", "與健康教練一同漫步太平山頂"),
    src: picture("firstTrail"),
    datetime: text("12 Mar 2024 10:00", "2024年3月12日 10:00"),
    language: text("Cantonese", "廣東話"),
    ctaLabelText: text("Free", "免費"),
    onPress: pressLogger("walk"),
  },
  {
    uid: "dental",
    title: text("Dental care", "牙科護理"),
    description: text("Two cleanings a year at 40 clinics", "每年兩次洗牙，四十間診所任擇"),
    src: picture("sleep"),
    sequence: 9,
    onPress: pressLogger("dental"),
  },
];

/**
 * Keeps the index for one carousel, so several on the page don't affect each other. The caller's
 * props come last and can replace any default. Replacing `currentIndex` alone would cut the
 * carousel off from the state here.
 */
function Banners(props: Partial<ImageBannerProps>) {
  const [index, setIndex] = useState(0);
  return (
    <Screen height={320}>
      <ImageBanner
        horizontal={false}
        autoplay={autoplay}
        theme="light"
        currentIndex={index}
        setCurrentIndex={(next) => {
          // Logs the index as it was reported, starting from 0: the second banner appears as
          // "banner 1".
          logPress(`banner ${next}`);
          setIndex(next);
        }}
        style={{ height: "100%" }}
        {...props}
      />
    </Screen>
  );
}

/**
 * A component of its own, because the index needs a hook and the page calls the sample functions
 * directly. The index starts at 0, the first card.
 */
function Offers() {
  const [index, setIndex] = useState(0);
  return (
    <FullWidth>
      <PromoCardBanner
        promoCards={offers}
        autoplay={autoplay}
        currentIndex={index}
        onSwipe={(next) => {
          // Logs each reported change, whether it comes from a swipe or from another cause that
          // calls `onSwipe`.
          logPress(`offer ${next}`);
          setIndex(next);
        }}
        seeAllTitle={text("See all offers", "查看所有優惠")}
        viewAllOnPress={pressLogger("all offers")}
        cardStyle={{ width: 254 }}
      />
    </FullWidth>
  );
}

/**
 * The loading variants simply leave out the data: `Banners` without `banners`, and the two card
 * carousels without cards. Giving them an empty list instead might not look the same. The error
 * variant has no banners either, but sets `isError` and brings its own view.
 */
export const samples: Samples = {
  ImageBanner: {
    "page by page, up and down": () => <Banners banners={banners} />,
    // `horizontal` reaches `ImageBanner` through the spread props and replaces the `false` set in
    // `Banners`.
    sideways: () => <Banners banners={banners} horizontal />,
    "while they load, and when they can't be loaded": () => (
      <View style={{ gap: 8 }}>
        <Banners />
        <Banners isError errorView={<Text>{text("Click here to refresh", "請按此重試")}</Text>} />
      </View>
    ),
  },
  TutorialPopUp: {
    "three slides, the last one with the button": () => (
      <TutorialPopUp
        autoplay={autoplay}
        slides={[
          {
            cardId: "claims",
            title: text("Claims in two minutes", "兩分鐘完成索償"),
            description: text(
              "Take a picture of your receipt, and we do the rest. Most claims are paid within three days.",
              "只需拍下收據，其餘交給我們。大部分索償可於三日內獲得賠償。",
            ),
            img: { source: picture("sleep"), width: 500, height: 300 },
          },
          {
            cardId: "doctors",
            title: text("A doctor near you", "附近的醫生"),
            description: text("More than 2,000 clinics without cash.", "逾二千間診所免找數服務。"),
            img: { source: picture("travel"), width: 500, height: 300 },
            durationInMs: 3000,
          },
          {
            cardId: "walks",
            title: text("Walk and be rewarded", "步行賺獎賞"),
            img: { source: picture("firstTrail"), width: 500, height: 300 },
          },
        ]}
        btnTitle={text("Take a look", "立即體驗")}
        onPress={pressLogger("take a look")}
        onTutorialCardsChange={(cardId) => logPress(`slide ${cardId}`)}
      />
    ),
  },
  ArticleCardBanner: {
    "newest first, with the link to all at the end": () => (
      <FullWidth>
        <ArticleCardBanner
          articleCards={articles}
          autoplay={autoplay}
          cardStyle={{ width: 343 }}
          seeAllTitle={text("Read more articles", "閱讀更多文章")}
          viewAllOnPress={(uid) => logPress(`article ${uid}`)}
          onSwipe={(index) => logPress(`article ${index}`)}
        />
      </FullWidth>
    ),
    "while they load": () => (
      <FullWidth>
        <ArticleCardBanner />
      </FullWidth>
    ),
  },
  PromoCardBanner: {
    "in their order, with the link to all at the end": () => <Offers />,
    "while they load": () => (
      <FullWidth>
        <PromoCardBanner onSwipe={pressLogger("swipe")} cardStyle={{ width: 254 }} />
      </FullWidth>
    ),
  },
};
