// Asks for notifications and for the sign-in by face or finger, one after the other, over the home screen. The app's
// own pages come first: the system's dialogs show only once.
import { useEffect, useRef, useState } from "react";
import { useSelector } from "react-redux";
import { dismissAllModals, showModal } from "@/framework/navigation/navigationService";
import { homePagePopUpRegistry } from "@/framework/registries";
import type { RootState } from "@/framework/state";
import { store } from "@/framework/store/storeIndex";
import * as requests from "@/framework/system/permissionRequestSelectors";
import * as config from "@/framework/system/systemConfigSelectors";
import * as system from "@/framework/system/systemSelectors";
import { isRecent } from "@/platform/isRecent";
import { BIOMETRIC_QUESTION, NOTIFICATION_QUESTION } from "@/src/modules/main/definition";
import { recordPreviousScreen } from "@/src/shared/analytics/actions/configActions";
import { LocalAuthenticationUtil } from "@/src/shared/identity/LocalAuthenticationUtil";
import { getLocalAuth, getRequestBiometricPermissionTimestamp } from "@/src/shared/identity/selectors";
import { getActiveOverlayName } from "@/src/shared/messages/homePopUps";
import { REQUEST_PERMISSIONS_MODAL_NAME } from "@/src/shared/messages/journeyNames";
import {
  getIsAskedOSLevelNotificationPermission,
  isNotiPermissionAutoGranted,
} from "@/src/shared/notifications/notificationPermission";
import { setActiveOverlayName } from "./actions/homePageActions";

export type PromptedPermission = "pushNotification" | "biometric";

interface Prompt {
  page: { screenId: string };
  /** When the customer put it off. */
  getTime(state: RootState): string;
  /** For how many seconds. */
  getSnoozeTime(state: RootState): number;
  getIsAnswered(state: RootState): boolean;
  /** Whether there is anything to ask, and nobody has answered yet. */
  isOpen(): Promise<boolean>;
}

const prompts: Record<PromptedPermission, Prompt> = {
  pushNotification: {
    page: NOTIFICATION_QUESTION,
    getTime: requests.getRequestNotificationPermissionTimestamp,
    getSnoozeTime: config.getRequestNotificationPermissionSnoozeeTime,
    getIsAnswered: system.getIsUserRespondedNotiPermission,
    isOpen: async () => !isNotiPermissionAutoGranted() && !(await getIsAskedOSLevelNotificationPermission()),
  },
  biometric: {
    page: BIOMETRIC_QUESTION,
    getTime: getRequestBiometricPermissionTimestamp,
    getSnoozeTime: config.getRequestBiometricPermissionSnoozeeTime,
    getIsAnswered: system.getIsUserRespondedBiometricPermission,
    isOpen: async () =>
      !getLocalAuth(store.getState()).mode && (await LocalAuthenticationUtil.supportMode()) !== "PASSCODE",
  },
};

/** The first permission that the customer has to be asked for now, null when there is none. */
async function findNext(permissions: readonly PromptedPermission[]): Promise<PromptedPermission | null> {
  for (const permission of permissions) {
    const { getTime, getSnoozeTime, getIsAnswered, isOpen } = prompts[permission];
    const state = store.getState();
    if (getIsAnswered(state) || isRecent(Date.parse(getTime(state)), getSnoozeTime(state) * 1000)) continue;
    // A phone that doesn't tell is asked another time: later pop-ups wait for this one.
    if (await isOpen().catch(() => false)) return permission;
  }
  return null;
}

/** Undefined until the phone has told. Each answer leads to the next question. */
function useNext(permissions: readonly PromptedPermission[], isOn: boolean) {
  const [next, setNext] = useState<PromptedPermission | null>();
  const answers = useSelector((state: RootState) =>
    permissions
      .map((permission) => prompts[permission].getTime(state) + prompts[permission].getIsAnswered(state))
      .join(),
  );
  // biome-ignore lint/correctness/useExhaustiveDependencies: an answer leads to a new look
  useEffect(() => {
    let isLatest = isOn;
    if (isOn) findNext(permissions).then((found) => isLatest && setNext(found));
    else setNext(undefined);
    return () => {
      isLatest = false;
    };
  }, [permissions, isOn, answers]);
  return next;
}

/**
 * `permissions` has to be the same list at each drawing. `screenId` is that of the calling screen. The questions are
 * one of several pop-up journeys and wait for their turn. Their pages lie on top of each other until the last answer.
 */
export function useRequestPermissions(permissions: readonly PromptedPermission[], screenId: string): void {
  const isMyTurn = useSelector(getActiveOverlayName) === REQUEST_PERMISSIONS_MODAL_NAME;
  const isSigningOut = useSelector(system.getIsSigningOut);
  const next = useNext(permissions, isMyTurn);
  const isOver = next === null || (next !== undefined && isSigningOut);
  const shown = useRef(new Set<PromptedPermission>());

  useEffect(() => {
    homePagePopUpRegistry.setFetchDataCompleted(REQUEST_PERMISSIONS_MODAL_NAME);
  }, []);

  useEffect(() => {
    if (isMyTurn) homePagePopUpRegistry.setStartedShowing();
  }, [isMyTurn]);

  useEffect(() => {
    if (!next || isOver || shown.current.has(next)) return;
    shown.current.add(next);
    store.dispatch(recordPreviousScreen({ label: "", screenId }));
    showModal(prompts[next].page);
  }, [next, isOver, screenId]);

  useEffect(() => {
    if (!isOver) return;
    if (shown.current.size > 0) dismissAllModals();
    store.dispatch(setActiveOverlayName(""));
    homePagePopUpRegistry.setJourneyEnded(REQUEST_PERMISSIONS_MODAL_NAME);
  }, [isOver]);
}
