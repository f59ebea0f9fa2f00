// Shows the speech bubble of the current page, if it has one.
import { useMemo } from "react";
import { useSelector } from "react-redux";
import { emptyRecord } from "@/framework/empty";
import type { RootState } from "@/framework/state";
import { getLanguage } from "@/framework/system/getLanguage";
import { getIsSwitchingTabs, getPreviousScreenId } from "@/framework/system/navigationSelectors";
import {
  getClosedSpeechBubble,
  getFetchedClosedSpeechBubbleCustState,
  getSpeechBubbleList,
} from "@/framework/system/systemSelectors";
import type { SpeechBubbleItem } from "@/framework/system/types";
import { getTabState } from "@/src/shared/offers/selectors";
import { getSpeechBubbleContent, randomWithProbability } from "./content";
import { SpeechPopUp, type SpeechPopUpEvents } from "./SpeechPopUp";

interface Props extends SpeechPopUpEvents {
  display?: boolean;
  maxHeight?: number;
  onCloseSpeechBubble?(sbId: string, closeMode: string | number, sbDetails: SpeechBubbleItem): void;
}

/** Returns the current page's id. Each tab of the privileges screen counts as a page. */
function getPageId(state: RootState): string {
  const screenId = getPreviousScreenId(state);
  return screenId === "vimo-my-privileges/home" ? `vimo-my-privileges/${getTabState(state)}` : screenId;
}

/** Chooses another bubble only when the page or the lists change, since the customer may be reading this one. */
function useBubble(): SpeechBubbleItem {
  const list = useSelector(getSpeechBubbleList);
  const pageId = useSelector(getPageId);
  const isFetched = useSelector(getFetchedClosedSpeechBubbleCustState);
  const closed = useSelector(getClosedSpeechBubble);
  return useMemo(
    () => randomWithProbability(getSpeechBubbleContent(list, pageId, isFetched, closed)) ?? emptyRecord,
    [list, pageId, isFetched, closed],
  );
}

export function SpeechPopUpDisplayHandler({ display = true, onCloseSpeechBubble, ...more }: Props) {
  const bubble = useBubble();
  const language = useSelector(getLanguage);
  const isSwitchingTabs = useSelector(getIsSwitchingTabs);
  return (
    <SpeechPopUp
      {...more}
      bannerContent={bubble}
      language={language}
      display={display && !isSwitchingTabs && Boolean(bubble.content)}
      onClose={onCloseSpeechBubble}
    />
  );
}
