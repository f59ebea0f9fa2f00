import { useRef } from "react";
import { View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { useScreenEvents } from "@/framework/navigation/useScreenEvents";
import { store } from "@/framework/store/storeIndex";
import { reportScreenView } from "@/framework/system/stateActions";
import { ErrorBoundary } from "@/framework/wrappers/ErrorBoundary";
import { withGaClickBanner } from "@/src/shared/analytics/actions/withGaClickBanner";
import { withGaClickCtaBtn } from "@/src/shared/analytics/actions/withGaClickCtaBtn";
import { updateReadState } from "@/src/shared/customer/actions/readStateActions";
import { getNewReadStateObj } from "@/src/shared/customer/newMarks";
import { getReadState } from "@/src/shared/customer/selectors";
import { useBackKey } from "@/src/utils/useBackKey";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { TutorialPopUp } from "@/vimo-mobile-stylesheet/TutorialPopUp";
import { getReadStateId, hasEntry, type TutorialCard } from "./tutorialCards";

export interface TutorialOverlayProps {
  cards: readonly TutorialCard[];
  cmsProfile: readonly string[];
  onDismiss(): void;
}

/** Returns a function that stores a card as seen. */
function useMarkAsSeen(): (cardId: string | undefined) => void {
  const marked = useRef<string[]>([]);
  return (cardId) => {
    if (!cardId) return;
    const id = getReadStateId(cardId);
    if (marked.current.includes(id) || hasEntry(getReadState(store.getState()), id)) return;
    // Stores all cards seen so far, not only this one. If the customer is quick, the card before it isn't stored yet.
    marked.current.push(id);
    store.dispatch(updateReadState(getNewReadStateObj(marked.current, false, 1)));
  };
}

function Tutorial({ componentId, cards, cmsProfile, onDismiss }: TutorialOverlayProps & { componentId: string }) {
  const { top, bottom } = useSafeAreaInsets();
  const markAsSeen = useMarkAsSeen();
  const last = cards.at(-1);

  useScreenEvents(componentId, {
    componentDidAppear: () => store.dispatch(reportScreenView({ screen: "${language}/M/Tutorial" })),
  });
  // The back button and VoiceOver's gesture for going back do nothing. Only the tutorial's own button closes it.
  useBackKey(() => undefined);

  return (
    <View style={[styles.middle, { paddingTop: top, paddingBottom: bottom }]}>
      <TutorialPopUp
        slides={cards}
        btnTitle={last?.buttonTitle}
        onTutorialCardsChange={(cardId, bannerId) => {
          markAsSeen(cardId);
          withGaClickBanner({ title: bannerId, cmsProfile, action: "display" });
        }}
        onPress={() => {
          // With a screen reader or a keyboard, customers can press the button before they reach the last card.
          for (const { cardId } of cards) markAsSeen(cardId);
          last?.onPress?.();
          withGaClickCtaBtn({ gaText: "Take a look - tutorial popup dismissed", onPress: onDismiss });
        }}
      />
    </View>
  );
}

/** Editors write the cards. If one fails to render, the pop-ups after the tutorial must still show. */
export const TutorialOverlay = (props: TutorialOverlayProps & { componentId: string }) => (
  <ErrorBoundary name="The tutorial" onFailure={props.onDismiss}>
    <Tutorial {...props} />
  </ErrorBoundary>
);

const styles = StyleSheet.create({ middle: { flex: 1, justifyContent: "center", marginHorizontal: 16 } });
