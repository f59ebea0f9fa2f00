// Face and fingerprint, as the passcode screens and the permission prompts ask for them.
import { t } from "@/framework/texts";
import { authenticate, biometricKind } from "@/platform/device/biometrics";
import "./texts";

/** What the phone can recognise the customer by. "PASSCODE": by nothing. */
export type SupportMode = "FACE_ID" | "TOUCH_ID" | "PASSCODE";

export const LocalAuthenticationUtil = {
  /** Never rejects. */
  supportMode: (): Promise<SupportMode> =>
    biometricKind().then(
      (kind) => (kind === "FaceID" ? "FACE_ID" : "TOUCH_ID"),
      () => "PASSCODE",
    ),

  /** True once the customer is recognised. Rejects with the phone's own name for what went wrong. */
  authenicate: (reason: string): Promise<boolean> =>
    authenticate(reason, {
      title: t("UI_LOCAL_AUTH_PASSCODE_FINGERPRINT_LOGIN_TITLE"),
      sensor: t("UI_LOCAL_AUTH_PASSCODE_FINGERPRINT_LOGIN_DESC"),
      cancel: t("UI_CANCEL"),
    }),
};
