import { useDispatch, useSelector } from "react-redux";
import { OPEN_DEVICE_SETTINGS } from "@/framework/actionTypes";
import { getIsRequestedOSNotification } from "@/framework/system/permissionRequestSelectors";
import { os } from "@/platform/device/os";
import { requestNotificationPermission } from "@/src/shared/notifications/actions/sfmcActions";
import { getPermissionAllowNotification } from "./selectors";

/** Returns whether notifications are allowed, and a function to change that. */
export function useNotificationSettings() {
  const dispatch = useDispatch();
  const isAllowed = useSelector(getPermissionAllowNotification) === true;
  const wasAsked = useSelector(getIsRequestedOSNotification);
  // iOS asks only once. After that, and always on Android, customers must change it in the phone's settings.
  const canAsk = os() === "ios" && !wasAsked;
  const change = () => dispatch(canAsk ? requestNotificationPermission() : { type: OPEN_DEVICE_SETTINGS });
  return { isAllowed, canAsk, change };
}
