/*
 * Builds examples of small display parts such as badges, logos, indicators and loading bars, keyed
 * by component and then by state. Variants meant for dark surroundings are wrapped in Dark, so
 * that light colours have something to stand out against.
 */
import { View } from "react-native";
import { Badge } from "@/vimo-mobile-stylesheet/Badge";
import { BannerOverlay } from "@/vimo-mobile-stylesheet/BannerOverlay";
import { CarouselIndicator } from "@/vimo-mobile-stylesheet/CarouselIndicator";
import { LoadingSkeleton } from "@/vimo-mobile-stylesheet/LoadingSkeleton";
import { Logo } from "@/vimo-mobile-stylesheet/Logo";
import { MultimediaFrame } from "@/vimo-mobile-stylesheet/MultimediaFrame";
import { Dark, pressLogger, type Samples, text } from "../sample";

/**
 * Used with the subtitle in the first banner overlay and alone in the second, where the missing
 * line is the point.
 */
const title = text("Travel light, covered well", "輕裝出行，保障周全");
const subtitle = text("20% off annual travel cover until the end of the month", "月底前投保全年旅遊保險可享八折優惠");

/**
 * The indicators cover both ends and a middle position: counted from 0, index 3 is the last of 4
 * and index 0 the first of 3. Leaving out horizontal gives the column. MultimediaFrame gets a .jpg
 * in one example and a .json in the other with no prop naming the kind; only the animation gets
 * loop and autoPlay.
 */
export const samples: Samples = {
  BannerOverlay: {
    "over a picture": () => (
      <View style={{ paddingTop: 40, backgroundColor: "#a5d8bf" }}>
        <BannerOverlay title={title} subtitle={subtitle} onPress={pressLogger("banner")} />
      </View>
    ),
    "with its title, and with nothing yet": () => (
      <View style={{ gap: 8 }}>
        <BannerOverlay title={title} />
        <BannerOverlay />
      </View>
    ),
  },
  LoadingSkeleton: {
    "on white": () => <LoadingSkeleton greyNumber="140" width="60%" height={12} />,
    "on a dark ground": () => (
      <Dark>
        <LoadingSkeleton greyNumber="400" width={100} height={8} />
      </Dark>
    ),
  },
  Badge: {
    "two colours": () => (
      <View style={{ flexDirection: "row", gap: 8 }}>
        <Badge title={text("NEW", "新功能")} backgroundColor="#c91432" />
        <Badge title={text("3 days left", "尚餘三天")} backgroundColor="#00008f" />
      </View>
    ),
  },
  Logo: {
    dark: () => <Logo type="dark" />,
    // Passes no type and so depends on Logo's default; if that default changed, this example would
    // change with it.
    light: () => (
      <Dark>
        <Logo />
      </Dark>
    ),
  },
  CarouselIndicator: {
    "in a row, in a column": () => (
      <View style={{ flexDirection: "row", gap: 32 }}>
        <CarouselIndicator total={4} currentIndex={1} horizontal />
        <CarouselIndicator total={3} currentIndex={0} />
      </View>
    ),
    "on a dark ground": () => (
      <Dark>
        <CarouselIndicator total={4} currentIndex={3} horizontal theme="light" color="rgba(255, 255, 255, 0.4)" />
      </Dark>
    ),
  },
  MultimediaFrame: {
    "a picture": () => (
      <MultimediaFrame uri={`${window.location.origin}/content/pictures/sleep-wide.jpg`} width={200} height={120} />
    ),
    "an animation": () => (
      <MultimediaFrame
        uri={`${window.location.origin}/content/animations/sunrise.json`}
        width={120}
        height={120}
        loop
        autoPlay
      />
    ),
  },
};
