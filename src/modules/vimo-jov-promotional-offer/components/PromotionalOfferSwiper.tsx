// Shows the offers' cards one at a time.
import { useRef, useState } from "react";
import { View } from "react-native";
import { useSelector } from "react-redux";
import { useMotionPause } from "@/platform/accessibility/useMotionPause";
import { windowSize } from "@/platform/device/os";
import { Card, CardVariantA } from "@/src/components/Card";
import { LoopingPager, type LoopingPagerHandle } from "@/src/components/LoopingPager";
import { NextPageButton } from "@/src/components/NextPageButton";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { CarouselIndicator } from "@/vimo-mobile-stylesheet/CarouselIndicator";
import { hasVariantA } from "../experiment";
import { getExperiment } from "../selectors";
import type { PromoOffer } from "../types";

const DWELL_MS = 4000;

interface Props {
  offers: readonly PromoOffer[];
  stopAutoplay: boolean;
  onPressCard(offer: PromoOffer): void;
  onIndexChanged(index: number): void;
}

export function PromotionalOfferSwiper({ offers, stopAutoplay, onPressCard, onIndexChanged }: Props) {
  const experiment = useSelector(getExperiment);
  const [index, setIndex] = useState(0);
  function turn(place: number): void {
    setIndex(place);
    onIndexChanged(place);
  }
  const { isStill, isExplored, region } = useMotionPause();
  const pager = useRef<LoopingPagerHandle>(null);
  return (
    <View {...region}>
      <LoopingPager
        ref={pager}
        width={windowSize().width}
        dwell={stopAutoplay || isStill ? undefined : DWELL_MS}
        onTurn={turn}
        style={styles.pager}
      >
        {offers.map((offer) => {
          const OfferCard = hasVariantA(offer, experiment) ? CardVariantA : Card;
          return (
            <OfferCard
              key={offer.landingUrl}
              imageSource={offer.image?.mobile?.src}
              category={offer.title}
              title={offer.description}
              overlay={offer.overlay}
              numberOfLinesForCategory={1}
              numberOfLinesForTitle={1}
              onPress={() => onPressCard(offer)}
            />
          );
        })}
      </LoopingPager>
      <CarouselIndicator horizontal total={offers.length} currentIndex={index} style={styles.dots} />
      {isExplored && (
        <NextPageButton
          titles={offers.map(({ title }) => title)}
          index={index}
          onPress={() => pager.current?.next()}
          style={styles.next}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  pager: { height: 232 },
  dots: { position: "absolute", bottom: 12, alignSelf: "center" },
  next: { right: 24, bottom: 0 },
});
