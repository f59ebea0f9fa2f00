/*
 * Builds example cards, grouped by component and then by the state each one shows. The examples
 * are functions, so their elements are made only when one is called, while the article, offer and
 * date they share are built once at import. Spreading those shared objects keeps the texts equal
 * between cards, and an example leaves fields out to show a sparser state. Where a press handler
 * is given, it records the press by way of logPress or pressLogger and changes no state here.
 */
import { View } from "react-native";
import { Card, CardVariantA } from "@/src/components/Card";
import { CardSection } from "@/src/components/CardSection";
import { ArticleCard } from "@/vimo-mobile-stylesheet/ArticleCard";
import { PromoCard } from "@/vimo-mobile-stylesheet/PromoCard";
import { PromoCardCompact } from "@/vimo-mobile-stylesheet/PromoCardCompact";
import { QuickLinkCard } from "@/vimo-mobile-stylesheet/QuickLinkCard";
import { logPress } from "../presses";
import { pressLogger, type Samples, text } from "../sample";

/**
 * Returns a bare string because Card takes one as imageSource; cards with a src prop need it
 * wrapped as { uri }. It reads window when called, and the article and offer below call it at
 * import, so a window must exist by then.
 */
const picture = (name: string) => `${window.location.origin}/content/pictures/${name}-wide.jpg`;

/**
 * Spread into the ArticleCard examples, so a change here shows in several of them. The title and
 * src are also borrowed on their own: the title by Card, the src by the PromoCard example with a
 * light picture.
 */
const article = {
  uid: "sleep",
  title: text(
    "Seven habits that help you fall asleep, and three that keep you awake",
    "七個助你安然入睡的好習慣，以及三個令你輾轉反側的壞習慣",
  ),
  description: text(
    "Most adults in Hong Kong sleep less than seven hours. A regular hour, a cool room and no screen in bed make more of a difference than any pill.",
    "大部分香港成年人每晚睡眠不足七小時。定時就寢、保持房間涼快、不在床上看手機，往往比安眠藥更有效，亦更有益身心。",
  ),
  src: { uri: picture("sleep") },
};
/**
 * Holds only props that PromoCard and PromoCardCompact spell alike, so that both can spread it.
 * The date is left out because its prop name differs between them.
 */
const offer = {
  title: text("Travel insurance", "旅遊保險"),
  description: text(
    "Buy annual travel cover before the end of the month and save 20% on the first year",
    "月底前投保全年旅遊保險，首年保費即享八折優惠，並獲贈行李箱一個",
  ),
  src: { uri: picture("travel") },
  remarkText: text("Only 3 days left", "只剩三天"),
  remarkIconKey: "functional/clock",
  ctaLabelText: text("Save 20%", "八折優惠"),
  language: text("Cantonese", "廣東話"),
};
/**
 * Passed as datetime to PromoCard but as dateTime to PromoCardCompact; the capital T matters when
 * copying a line from one to the other.
 */
const date = text("12 Mar 2024 10:00", "2024年3月12日 10:00");

/**
 * Frames a CardSection for both of its examples. The negative margin widens it by 16 on either
 * side, and overflow cuts off whatever reaches past that frame. With hasCurve the section starts
 * 80 lower, otherwise at 0. The card is passed as a child even when isEmpty is set, so what
 * appears in that state is up to CardSection.
 */
const Section = ({ hasCurve = false, isEmpty = false }) => (
  <View style={{ overflow: "hidden", marginHorizontal: -16, paddingTop: hasCurve ? 80 : 0 }}>
    <CardSection
      moduleName="samples"
      priority={1}
      hasCurve={hasCurve}
      isEmpty={isEmpty}
      placeholders={1}
      title={text("Health News", "健康資訊")}
      more={text("See More", "顯示更多")}
      onPressSeeMore={pressLogger("more")}
    >
      <Card imageSource={picture("sleep")} category={text("Mind health", "心理健康")} title={article.title} />
    </CardSection>
  </View>
);

/**
 * The loading states are asked for differently: ArticleCard gets a dummy uid and an empty title,
 * PromoCard gets nothing but a width, PromoCardCompact gets its loading flag, and QuickLinkCard
 * gets an icon without texts.
 */
export const samples: Samples = {
  ArticleCard: {
    // The handler is written out because it logs the arguments it receives, where pressLogger is
    // given a fixed label. The title is cut to 12 characters: called with this article's uid and
    // English title, it logs: article sleep "Seven habits…". The read time is a number here and a
    // string in the next example.
    full: () => (
      <ArticleCard
        {...article}
        category={text("Mind health", "心理健康")}
        readTime={4}
        onPress={(uid, title) => logPress(`article ${uid} "${title.slice(0, 12)}…"`)}
      />
    ),
    "no category; no picture and no time": () => (
      <View style={{ gap: 16 }}>
        <ArticleCard {...article} readTime="12" />
        <ArticleCard {...article} src={undefined} category={text("Sleep", "睡眠")} />
      </View>
    ),
    "the link to all, and while it loads": () => (
      <View style={{ gap: 16 }}>
        <ArticleCard
          uid="view-all"
          title={text("Read more articles", "閱讀更多文章")}
          onPress={pressLogger("all articles")}
        />
        <ArticleCard uid="dummy-article-1" title="" />
      </View>
    ),
  },
  PromoCard: {
    full: () => <PromoCard {...offer} datetime={date} style={{ width: 254 }} onPress={pressLogger("offer")} />,
    "with a light picture, without remark and foot": () => (
      <PromoCard
        title={offer.title}
        description={offer.description}
        src={article.src}
        datetime={date}
        style={{ width: 254 }}
      />
    ),
    "the link to all, and while it loads": () => (
      <View style={{ gap: 16 }}>
        <PromoCard
          title={text("See all offers", "查看所有優惠")}
          onPress={pressLogger("all offers")}
          style={{ width: 254 }}
        />
        <PromoCard style={{ width: 254 }} />
      </View>
    ),
  },
  PromoCardCompact: {
    "full, with little, and while it loads": () => (
      <View style={{ gap: 16 }}>
        <PromoCardCompact {...offer} dateTime={date} testIdKey="-0" onPress={pressLogger("offer")} />
        <PromoCardCompact title={offer.title} description={offer.description} language={offer.language} />
        <PromoCardCompact title="loading" loading />
      </View>
    ),
  },
  QuickLinkCard: {
    "two side by side, and while they load": () => (
      <View style={{ gap: 8 }}>
        <View style={{ flexDirection: "row" }}>
          <QuickLinkCard
            iconKey="policyservice/hospital-search"
            title={text("Find a clinic", "尋找診所")}
            subtitle={text("Near you, with its opening hours", "附近的診所及其應診時間")}
            onPress={pressLogger("clinic")}
            style={{ flex: 1, marginRight: 8 }}
          />
          <QuickLinkCard
            iconKey="healthservice/jov-nurse-hotline"
            title={text("24-hour help", "24 小時支援")}
            subtitle={text("Wherever you are", "身處何地亦然")}
            style={{ flex: 1 }}
          />
        </View>
        <View style={{ flexDirection: "row" }}>
          <QuickLinkCard iconKey="functional/24hr" style={{ flex: 1, marginRight: 8 }} />
          <QuickLinkCard iconKey="functional/24hr" style={{ flex: 1 }} />
        </View>
      </View>
    ),
  },
  Card: {
    "with texts below": () => (
      <Card
        cardId="sleep"
        imageSource={picture("sleep")}
        category={text("Mind health", "心理健康")}
        title={article.title}
        numberOfLinesForTitle={1}
        numberOfLinesForCategory={1}
        onPress={(cardId, title) => logPress(`card ${cardId} "${title.slice(0, 12)}…"`)}
        style={{ marginHorizontal: 0 }}
      />
    ),
    "with texts over the picture": () => (
      <Card
        imageSource={picture("firstTrail")}
        overlay={{
          top: text("Until 31 March", "優惠期至 3 月 31 日"),
          middle: text("20% off", "八折優惠"),
          bottom: text("Travel cover", "旅遊保險"),
        }}
        style={{ marginHorizontal: 0 }}
      />
    ),
    "variant A": () => (
      <CardVariantA
        imageSource={picture("travel")}
        title={text("Travel cover", "旅遊保險")}
        overlay={{ middle: text("20% off", "八折優惠") }}
        style={{ marginHorizontal: 0 }}
      />
    ),
  },
  CardSection: {
    "on the swept ground": () => <Section hasCurve />,
    "while its cards come": () => <Section isEmpty />,
  },
};
