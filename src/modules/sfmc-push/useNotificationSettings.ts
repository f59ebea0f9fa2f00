import { useDispatch, useSelector } from "react-redux";
import { OPEN_DEVICE_SETTINGS } from "@/framework/actionTypes";
import { getIsRequestedOSNotification } from "@/framework/system/permissionRequestSelectors";
import { os } from "@/platform/device/os";
import { requestNotificationPermission } from "@/src/shared/notifications/actions/sfmcActions";
import { getPermissionAllowNotification } from "./selectors";

/** Whether notifications are allowed, and the way to change it. */
export function useNotificationSettings() {
  const dispatch = useDispatch();
  const isAllowed = useSelector(getPermissionAllowNotification) === true;
  const wasAsked = useSelector(getIsRequestedOSNotification);
  // iOS asks once. After that, and on Android, only the phone's settings help.
  const isAskable = os() === "ios" && !wasAsked;
  const change = () => dispatch(isAskable ? requestNotificationPermission() : { type: OPEN_DEVICE_SETTINGS });
  return { isAllowed, isAskable, change };
}
