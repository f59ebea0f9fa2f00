import { t } from "@/framework/texts";
import { withGaClickCtaBtn } from "@/src/shared/analytics/actions/withGaClickCtaBtn";
import type { Reminder } from "@/src/shared/customer/reminders";
import { goToTab } from "@/src/utils/goToTab";
import { openIfPossible } from "@/src/utils/openIfPossible";
import { ReminderCard } from "@/vimo-mobile-stylesheet/ReminderCard";

interface Props {
  reminders: readonly Reminder[];
  dismiss(id: string): void;
}

export function Reminders({ reminders, dismiss }: Props) {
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
