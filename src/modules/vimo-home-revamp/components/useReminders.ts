// The to-do list of the home screen. Customers tap its entries, so reminders that arrive while they look at it only
// show at the next visit.
import { useEffect, useLayoutEffect, useMemo, useState } from "react";
import { useSelector } from "react-redux";
import { emptyList } from "@/framework/empty";
import type { RootState } from "@/framework/state";
import { store } from "@/framework/store/storeIndex";
import { blockTaps } from "@/platform/input/TapBlocker";
import { markHandled } from "@/platform/markHandled";
import { useIsInFront } from "@/platform/navigation/screenId";
import { getSfmc } from "@/src/modules/sfmc-push/selectors";
import { getDueReminders, type Reminder } from "@/src/shared/customer/reminders";
import { fetchAllInboxMessages } from "@/src/shared/notifications/actions/sfmcActions";
import { getReminders } from "../selectors";
import {
  getLoadedDismissedReminders,
  getReadReminderMsgIdList,
  updateReadReminderMsgIdList,
} from "../services/dismissedReminders";

/** How long the customer waits for the inbox if the phone has no saved list. */
const MAX_WAIT_MS = 2000;

const hasInbox = (state: RootState) => getSfmc(state) !== undefined;

/** `dismissed` is undefined until the phone has read it. */
function useDismissed() {
  const [dismissed, setDismissed] = useState(getLoadedDismissedReminders);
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

/** `reminders` is undefined until the list is known, or until `MAX_WAIT_MS` have passed. */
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

  const reminders = useMemo(() => shown && getDueReminders(shown, dismissed ?? emptyList), [shown, dismissed]);

  // The customer may have dealt with a reminder on another page. So the list is fetched again when they come back.
  const [hasLeft, setHasLeft] = useState(false);
  if (!isInView && !hasLeft) setHasLeft(true);
  const hasReturned = isInView && hasLeft;
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs once each time the customer comes back
  useEffect(() => {
    if (hasReturned && reminders?.length) store.dispatch(fetchAllInboxMessages());
  }, [hasReturned]);
  useLayoutEffect(() => {
    if (!hasReturned || !latest || !shown) return;
    const remaining = shown.filter(({ id }) => latest.some((reminder) => reminder.id === id));
    if (remaining.length === shown.length) return;
    setShown(remaining);
    // The content below moves up now, and a tap could hit the wrong button.
    blockTaps();
  }, [hasReturned, latest, shown]);
  return { reminders, dismiss };
}
