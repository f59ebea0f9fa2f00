// Asks for notifications, and for logins by face or fingerprint, one after the other over the home screen. The app's
// own pages ask first, because the system's dialogs show only once.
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
import { BIOMETRIC_PROMPT, NOTIFICATION_PROMPT } from "@/src/modules/main/definition";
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
  /** When the customer postponed the question. */
  getTime(state: RootState): string;
  /** How long it stays postponed, in seconds. */
  getSnoozeTime(state: RootState): number;
  getIsAnswered(state: RootState): boolean;
  /** Resolves with true if the phone supports it, and the customer hasn't answered yet. */
  isOpen(): Promise<boolean>;
}

const prompts: Record<PromptedPermission, Prompt> = {
  pushNotification: {
    page: NOTIFICATION_PROMPT,
    getTime: requests.getRequestNotificationPermissionTimestamp,
    getSnoozeTime: config.getRequestNotificationPermissionSnoozeeTime,
    getIsAnswered: system.getIsUserRespondedNotiPermission,
    isOpen: async () => !isNotiPermissionAutoGranted() && !(await getIsAskedOSLevelNotificationPermission()),
  },
  biometric: {
    page: BIOMETRIC_PROMPT,
    getTime: getRequestBiometricPermissionTimestamp,
    getSnoozeTime: config.getRequestBiometricPermissionSnoozeeTime,
    getIsAnswered: system.getIsUserRespondedBiometricPermission,
    isOpen: async () =>
      !getLocalAuth(store.getState()).mode && (await LocalAuthenticationUtil.supportMode()) !== "PASSCODE",
  },
};

/** Resolves with the first permission to ask for now, or with null if there is none. */
async function findNext(permissions: readonly PromptedPermission[]): Promise<PromptedPermission | null> {
  for (const permission of permissions) {
    const { getTime, getSnoozeTime, getIsAnswered, isOpen } = prompts[permission];
    const state = store.getState();
    if (getIsAnswered(state) || isRecent(Date.parse(getTime(state)), getSnoozeTime(state) * 1000)) continue;
    // If the check fails, skips the question this time, because later pop-ups wait for it.
    if (await isOpen().catch(() => false)) return permission;
  }
  return null;
}

/**
 * Returns the permission to ask for next, or null if there is none. Returns undefined until the phone has responded.
 */
function useNextPermission(permissions: readonly PromptedPermission[], isOn: boolean) {
  const [next, setNext] = useState<PromptedPermission | null>();
  const answers = useSelector((state: RootState) =>
    permissions
      .map((permission) => prompts[permission].getTime(state) + prompts[permission].getIsAnswered(state))
      .join(),
  );
  // biome-ignore lint/correctness/useExhaustiveDependencies: checks again after each answer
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
 * Asks for the permissions when it's their turn among the home screen's pop-ups. The pages stay open on top of each
 * other until the last answer. `permissions` must be the same array in each render. `screenId` is that of the calling
 * screen.
 */
export function useRequestPermissions(permissions: readonly PromptedPermission[], screenId: string): void {
  const isMyTurn = useSelector(getActiveOverlayName) === REQUEST_PERMISSIONS_MODAL_NAME;
  const isSigningOut = useSelector(system.getIsSigningOut);
  const next = useNextPermission(permissions, isMyTurn);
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
