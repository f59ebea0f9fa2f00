import { useRef } from "react";
import { View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { useScreenEvents } from "@/framework/navigation/useScreenEvents";
import { store } from "@/framework/store/storeIndex";
import { googleAnalytics } from "@/framework/system/stateActions";
import { ErrorBoundary } from "@/framework/wrappers/ErrorBoundary";
import { withGaClickBanner } from "@/src/shared/analytics/actions/withGaClickBanner";
import { withGaClickCtaBtn } from "@/src/shared/analytics/actions/withGaClickCtaBtn";
import { updateReadState } from "@/src/shared/customer/actions/readStateActions";
import { getNewReadStateObj } from "@/src/shared/customer/newMarks";
import { getReadState } from "@/src/shared/customer/selectors";
import { useBackKey } from "@/src/utils/useBackKey";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { TutorialPopUp } from "@/vimo-mobile-stylesheet/TutorialPopUp";
import { hasEntry, readIdOf, type TutorialCard } from "./tutorialCards";

export interface TutorialOverlayProps {
  cards: readonly TutorialCard[];
  cmsProfile: readonly string[];
  onDismiss(): void;
}

/** Remembers each card that came into view. */
function useMarkAsSeen(): (cardId: string | undefined) => void {
  const marked = useRef<string[]>([]);
  return (cardId) => {
    if (!cardId) return;
    const id = readIdOf(cardId);
    if (marked.current.includes(id) || hasEntry(getReadState(store.getState()), id)) return;
    // With those before it: a quick customer turns on before they are stored.
    marked.current.push(id);
    store.dispatch(updateReadState(getNewReadStateObj(marked.current, false, 1)));
  };
}

function Tutorial({ componentId, cards, cmsProfile, onDismiss }: TutorialOverlayProps & { componentId: string }) {
  const { top, bottom } = useSafeAreaInsets();
  const markAsSeen = useMarkAsSeen();
  const last = cards.at(-1);

  useScreenEvents(componentId, {
    componentDidAppear: () => store.dispatch(googleAnalytics({ screen: "${language}/M/Tutorial" })),
  });
  // Only its button leads on.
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
          // Screen readers and keyboards find the button before the last card.
          for (const { cardId } of cards) markAsSeen(cardId);
          last?.onPress?.();
          withGaClickCtaBtn({ gaText: "Take a look - tutorial popup dismissed", onPress: onDismiss });
        }}
      />
    </View>
  );
}

/** Editors make the cards. One that can't be drawn mustn't hold up the pop-ups behind it. */
export const TutorialOverlay = (props: TutorialOverlayProps & { componentId: string }) => (
  <ErrorBoundary name="The tutorial" onFailure={props.onDismiss}>
    <Tutorial {...props} />
  </ErrorBoundary>
);

const styles = StyleSheet.create({ middle: { flex: 1, justifyContent: "center", marginHorizontal: 16 } });
