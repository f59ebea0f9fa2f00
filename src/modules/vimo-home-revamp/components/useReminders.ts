// The to-do list of the home screen. What stands there can be tapped, so nothing new comes while the customer looks at
// it: what the inbox brings meanwhile shows at his next visit.
import { useEffect, useLayoutEffect, useMemo, useState } from "react";
import { useSelector } from "react-redux";
import { emptyList } from "@/framework/empty";
import type { RootState } from "@/framework/state";
import { store } from "@/framework/store/storeIndex";
import { blockTaps } from "@/platform/input/TapBlocker";
import { markHandled } from "@/platform/markHandled";
import { useIsInFront } from "@/platform/navigation/screenId";
import { getSfmc } from "@/src/modules/sfmc-push/selectors";
import { openReminders, type Reminder } from "@/src/shared/customer/reminders";
import { fetchAllInboxMessages } from "@/src/shared/notifications/actions/sfmcActions";
import { getReminders } from "../selectors";
import {
  getKnownDismissed,
  getReadReminderMsgIdList,
  updateReadReminderMsgIdList,
} from "../services/dismissedReminders";

/** So long the customer waits for a list that the phone doesn't know yet. */
const MAX_WAIT_MS = 2000;

const hasInbox = (state: RootState) => getSfmc(state) !== undefined;

/** Nothing until the phone has told. */
function useDismissed() {
  const [dismissed, setDismissed] = useState(getKnownDismissed);
  const isKnown = dismissed !== undefined;
  useEffect(() => {
    if (!isKnown) getReadReminderMsgIdList().then(setDismissed);
  }, [isKnown]);
  const dismiss = (id: string) => {
    const all = [...(dismissed ?? emptyList), id];
    setDismissed(all);
    markHandled(updateReadReminderMsgIdList(all));
  };
  return { dismissed, dismiss };
}

/** `reminders` is missing until the list is known. */
export function useReminders() {
  const latest = useSelector(getReminders);
  const isExpected = useSelector(hasInbox);
  const isInView = useIsInFront();
  const { dismissed, dismiss } = useDismissed();
  const [shown, setShown] = useState<readonly Reminder[] | undefined>(isExpected ? undefined : emptyList);
  const mayChange = shown === undefined || !isInView;
  if (mayChange && latest && dismissed && latest !== shown) setShown(latest);

  const isMissing = shown === undefined;
  useEffect(() => {
    if (!isMissing) return;
    const timer = setTimeout(() => setShown(emptyList), MAX_WAIT_MS);
    return () => clearTimeout(timer);
  }, [isMissing]);

  const reminders = useMemo(() => shown && openReminders(shown, dismissed ?? emptyList), [shown, dismissed]);

  // Who comes back may have done on another page what stands here.
  const [hasLeft, setHasLeft] = useState(false);
  if (!isInView && !hasLeft) setHasLeft(true);
  const isBack = isInView && hasLeft;
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each time that he comes back
  useEffect(() => {
    if (isBack && reminders?.length) store.dispatch(fetchAllInboxMessages());
  }, [isBack]);
  useLayoutEffect(() => {
    if (!isBack || !latest || !shown) return;
    const left = shown.filter(({ id }) => latest.some((reminder) => reminder.id === id));
    if (left.length === shown.length) return;
    setShown(left);
    // What stood below it moves up.
    blockTaps();
  }, [isBack, latest, shown]);
  return { reminders, dismiss };
}
