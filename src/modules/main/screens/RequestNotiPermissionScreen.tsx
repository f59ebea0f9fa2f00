// Explains what notifications are good for, before the system asks for the permission.
import { useDispatch } from "react-redux";
import { setRequestNotificationPermissionTimestamp } from "@/framework/system/appActions";
import { t } from "@/framework/texts";
import { withGaClickCtaBtn } from "@/src/shared/analytics/actions/withGaClickCtaBtn";
import { requestNotificationPermission } from "@/src/shared/notifications/actions/sfmcActions";
import { RequestPermissionScreen } from "@/vimo-mobile-stylesheet/RequestPermissionScreen";
import { type PromptProps, usePromptPage } from "./usePromptPage";

const reasons = [
  { number: 1, iconKey: "functional/dollar" },
  { number: 2, iconKey: "functional/alert" },
  { number: 3, iconKey: "functional/notification" },
] as const;

export function RequestNotiPermissionScreen(props: PromptProps) {
  const dispatch = useDispatch();
  const later = t("UI_REQUEST_NOTI_TOP_RIGHT_CTA_LABEL");
  const enable = t("UI_REQUEST_NOTI_BOTTOM_CTA_LABEL");

  const answer = (gaText: string, action: () => { type: string }) =>
    withGaClickCtaBtn({
      gaText,
      onPress() {
        dispatch(action());
        close();
      },
    });
  const postpone = () => answer(later, () => setRequestNotificationPermissionTimestamp(new Date().toISOString()));
  const close = usePromptPage(props, postpone);

  return (
    <RequestPermissionScreen
      topRightBtnLabel={later}
      onPressTopRightBtn={postpone}
      topIllustrationKey="illustration/general-enable-notifications"
      title={t("UI_REQUEST_NOTI_TITLE")}
      description={t("UI_REQUEST_NOTI_DESCRIPTION")}
      items={reasons.map(({ number, iconKey }) => ({
        iconKey,
        title: t(`UI_REQUEST_NOTI_LIST_ITEM_${number}_TITLE`),
        description: t(`UI_REQUEST_NOTI_LIST_ITEM_${number}_DESCRIPTION`),
      }))}
      bottomCtaBtnLabel={enable}
      onPressBottomBtn={() => answer(enable, requestNotificationPermission)}
    />
  );
}
