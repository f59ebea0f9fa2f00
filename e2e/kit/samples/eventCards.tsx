/*
 * Shows one event in three kinds of card, so that their layouts can be compared on equal content.
 * The shared object is spread into the cards, and props written after the spread replace its
 * values for a single example.
 */
import { View } from "react-native";
import { BannerCard } from "@/vimo-mobile-stylesheet/BannerCard";
import { CampaignCard } from "@/vimo-mobile-stylesheet/CampaignCard";
import { img } from "@/vimo-mobile-stylesheet/img";
import { ProductCard } from "@/vimo-mobile-stylesheet/ProductCard";
import { pressLogger, type Samples, text } from "../sample";

/**
 * Returns the { uri } object that the src props here take, not a bare address.
 */
const picture = (name: string) => ({ uri: `${window.location.origin}/content/pictures/${name}-wide.jpg` });

/**
 * Carries the press handler too, so each card that spreads it logs the same "event" label. It is
 * built at import, including the picture address and the icon from img.
 */
const event = {
  src: picture("firstTrail"),
  title: text(
    "A morning walk along Victoria Peak with our health coaches, with breakfast",
    "與健康教練一同漫步太平山頂，欣賞維港晨光，並享用健康早餐",
  ),
  subtitle: text("Wellness days", "健康日"),
  keyHighlight: text("Free", "免費"),
  startDay: text("12 Mar", "3月12日"),
  endDay: text("18 Mar", "3月18日"),
  startTime: "10:00",
  endTime: "12:30",
  languageText: text("Cantonese", "廣東話"),
  noticeText: text("3 places left", "尚餘三個名額"),
  noticeIcon: img("unisex-avatar"),
  onPress: pressLogger("event"),
};

/**
 * Order matters in the banners: src and the language and notice props stand after the spread, and
 * would lose to the event's values if moved before it. The light picture is paired with
 * isLightImage.
 */
export const samples: Samples = {
  BannerCard: {
    "with texts on a dark and on a light picture": () => (
      <View style={{ gap: 16 }}>
        <BannerCard
          {...event}
          src={picture("travel")}
          imageTitle={text("Walk with us this spring", "今個春天，與我們同行")}
          imageSubtitle={text("Three routes for beginners", "三條適合初學者的路線")}
        />
        <BannerCard
          {...event}
          src={picture("sleep")}
          isLightImage
          imageTitle={text("Walk with us this spring", "今個春天，與我們同行")}
          languageText=""
          noticeText=""
          noticeIcon={undefined}
        />
      </View>
    ),
  },
  CampaignCard: { default: () => <CampaignCard {...event} /> },
  ProductCard: {
    // Gets the whole event, while the next example picks three fields by hand and so has no end
    // day, times, notice or press handler.
    default: () => <ProductCard {...event} />,
    "with only a start day": () => <ProductCard title={event.title} src={event.src} startDay={event.startDay} />,
  },
};
