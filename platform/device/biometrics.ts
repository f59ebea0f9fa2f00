// Face and fingerprint.
import {
  AuthenticationType,
  authenticateAsync,
  cancelAuthenticate,
  getEnrolledLevelAsync,
  hasHardwareAsync,
  isEnrolledAsync,
  SecurityLevel,
  supportedAuthenticationTypesAsync,
} from "expo-local-authentication";
import { AppState } from "react-native";
import { blockTaps } from "../input/TapBlocker";
import { markHandled } from "../markHandled";
import { biometricError } from "./biometricErrors";
import { os } from "./os";

export type BiometricKind = "FaceID" | "TouchID";

export interface BiometricTexts {
  title: string;
  /** What to touch; shown on Android. */
  sensor: string;
  cancel: string;
}

/** On some Android phones a photograph passes for the customer's face. Those sensors don't count. */
async function isSetUp(): Promise<boolean> {
  if (os() === "android") return (await getEnrolledLevelAsync()) >= SecurityLevel.BIOMETRIC_STRONG;
  return isEnrolledAsync();
}

async function kind(): Promise<BiometricKind> {
  if (!(await hasHardwareAsync())) throw biometricError("not_available");
  if (!(await isSetUp())) throw biometricError("not_enrolled");
  // Android chooses among its sensors itself and doesn't tell which.
  if (os() === "android") return "TouchID";
  const types = await supportedAuthenticationTypesAsync();
  return types.includes(AuthenticationType.FACIAL_RECOGNITION) ? "FaceID" : "TouchID";
}

/** In ms. */
const UNTIL_LOST = 1000;

/**
 * Of some prompts that Android ends when something comes between, it never says so, and then it opens no other one. What
 * it does say comes as soon as the customer is back. As long as a prompt shows, it has the focus, and the app has none.
 */
async function endIfLost<T>(answer: Promise<T>): Promise<T> {
  let hasLeft = false;
  let wait: ReturnType<typeof setTimeout> | undefined;
  const listeners = [
    AppState.addEventListener("change", (state) => {
      hasLeft ||= state === "background";
    }),
    AppState.addEventListener("focus", () => {
      if (hasLeft) wait = setTimeout(() => markHandled(cancelAuthenticate()), UNTIL_LOST);
    }),
    AppState.addEventListener("blur", () => clearTimeout(wait)),
  ];
  try {
    return await answer;
  } finally {
    for (const listener of listeners) listener.remove();
    clearTimeout(wait);
  }
}

async function prompt(reason: string, texts: BiometricTexts): Promise<boolean> {
  const isAndroid = os() === "android";
  const answer = authenticateAsync({
    // An empty text is refused.
    promptMessage: (isAndroid ? texts.title : reason) || texts.title,
    ...(isAndroid && { promptSubtitle: reason, promptDescription: texts.sensor }),
    cancelLabel: texts.cancel,
    fallbackLabel: "",
    // Otherwise whoever knows the phone's passcode counts as the customer's face.
    disableDeviceFallback: true,
    biometricsSecurityLevel: "strong",
  });
  const result = await (isAndroid ? endIfLost(answer) : answer);
  // Below the prompt's "Cancel" may lie a key of the number pad.
  blockTaps();
  if (result.success) return true;
  throw biometricError(result.error);
}

/** Rejects when the phone has neither, or the customer hasn't set it up. */
export const biometricKind = (): Promise<BiometricKind> => markHandled(kind());

/** True once the customer is recognised. Rejects with a `BiometricError` otherwise. */
export const authenticate = (reason: string, texts: BiometricTexts): Promise<boolean> =>
  markHandled(prompt(reason, texts));
