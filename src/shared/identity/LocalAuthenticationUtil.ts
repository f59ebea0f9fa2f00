// Face and fingerprint checks for the PIN screens and the permission prompts.
import { t } from "@/framework/texts";
import { authenticate, biometricKind } from "@/platform/device/biometrics";
import "./texts";

/** The phone's way to recognise the customer. "PASSCODE" if it has none. */
export type SupportMode = "FACE_ID" | "TOUCH_ID" | "PASSCODE";

export const LocalAuthenticationUtil = {
  /** Never rejects. */
  supportMode: (): Promise<SupportMode> =>
    biometricKind().then(
      (kind) => (kind === "FaceID" ? "FACE_ID" : "TOUCH_ID"),
      () => "PASSCODE",
    ),

  /** Resolves with true when the phone has recognised the customer. Rejects with a `BiometricError` otherwise. */
  authenicate: (reason: string): Promise<boolean> =>
    authenticate(reason, {
      title: t("UI_LOCAL_AUTH_PASSCODE_FINGERPRINT_LOGIN_TITLE"),
      sensor: t("UI_LOCAL_AUTH_PASSCODE_FINGERPRINT_LOGIN_DESC"),
      cancel: t("UI_CANCEL"),
    }),
};
