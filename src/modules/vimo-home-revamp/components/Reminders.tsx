import { useEffect, useMemo, useState } from "react";
import { useSelector } from "react-redux";
import { t } from "@/framework/texts";
import { quiet } from "@/platform/quiet";
import { withGaClickCtaBtn } from "@/src/modules/google-analytics/actions/withGaClickCtaBtn";
import { getSfmcInbox } from "@/src/modules/sfmc-push/selectors";
import { goToTab } from "@/src/utils/goToTab";
import { openIfPossible } from "@/src/utils/openIfPossible";
import { ReminderCard } from "@/vimo-mobile-stylesheet/ReminderCard";
import { getReadReminderMsgIdList, updateReadReminderMsgIdList } from "../services/dismissedReminders";
import { remindersOf } from "./reminderItems";

/** The closed reminders. What is closed before the phone has told of earlier ones is added to those. */
function useDismissed() {
  const [earlier, setEarlier] = useState<readonly string[]>();
  const [closed, setClosed] = useState<readonly string[]>([]);
  const dismissed = useMemo(() => [...(earlier ?? []), ...closed], [earlier, closed]);

  useEffect(() => {
    getReadReminderMsgIdList().then(setEarlier);
  }, []);
  useEffect(() => {
    if (earlier && closed.length > 0) quiet(updateReadReminderMsgIdList([...earlier, ...closed]));
  }, [earlier, closed]);

  return { dismissed, dismiss: (id: string) => setClosed((ids) => [...ids, id]) };
}

export function Reminders() {
  const inbox = useSelector(getSfmcInbox);
  const { dismissed, dismiss } = useDismissed();
  const reminders = useMemo(() => remindersOf(inbox, dismissed), [inbox, dismissed]);
  return (
    <ReminderCard
      title={t("UI_REMINDER_MESSAGE_TITLE")}
      linkBtnTitle={t("UI_REMINDER_VIEW_ALL_TITLE")}
      reminders={reminders}
      messageOnDismiss={(id) => withGaClickCtaBtn({ gaText: `Close reminder - id ${id}`, onPress: () => dismiss(id) })}
      messageOnPress={(link, type) =>
        withGaClickCtaBtn({ gaText: `Click reminder - ${type}`, onPress: () => openIfPossible(link, "push") })
      }
      viewAllOnPress={() => withGaClickCtaBtn({ gaText: "view all reminder", onPress: () => goToTab("sfmc-push") })}
    />
  );
}
