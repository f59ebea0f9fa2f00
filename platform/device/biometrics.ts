// Recognises the customer by face or fingerprint.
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
  /** Android: names the sensor to touch. */
  sensor: string;
  cancel: string;
}

/** Android: ignores sensors that a photograph could deceive. */
async function isSetUp(): Promise<boolean> {
  if (os() === "android") return (await getEnrolledLevelAsync()) >= SecurityLevel.BIOMETRIC_STRONG;
  return isEnrolledAsync();
}

async function kind(): Promise<BiometricKind> {
  if (!(await hasHardwareAsync())) throw biometricError("not_available");
  if (!(await isSetUp())) throw biometricError("not_enrolled");
  // Android chooses the sensor itself and doesn't report which one.
  if (os() === "android") return "TouchID";
  const types = await supportedAuthenticationTypesAsync();
  return types.includes(AuthenticationType.FACIAL_RECOGNITION) ? "FaceID" : "TouchID";
}

/** In ms. If the app has had the focus for this long, the prompt is gone. */
const LOST_AFTER_MS = 1000;

/**
 * Cancels a prompt that Android has closed without reporting it, because another window interrupted it. Without this,
 * Android wouldn't open another prompt. An open prompt has the focus, so the prompt is gone if the app was in the
 * background and has the focus again for a second.
 */
async function endIfLost<T>(answer: Promise<T>): Promise<T> {
  let hasLeft = false;
  let wait: ReturnType<typeof setTimeout> | undefined;
  const listeners = [
    AppState.addEventListener("change", (state) => {
      hasLeft ||= state === "background";
    }),
    AppState.addEventListener("focus", () => {
      if (hasLeft) wait = setTimeout(() => markHandled(cancelAuthenticate()), LOST_AFTER_MS);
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
    // The system refuses an empty message.
    promptMessage: (isAndroid ? texts.title : reason) || texts.title,
    ...(isAndroid && { promptSubtitle: reason, promptDescription: texts.sensor }),
    cancelLabel: texts.cancel,
    fallbackLabel: "",
    // Otherwise, anybody who knows the phone's passcode would pass as the customer.
    disableDeviceFallback: true,
    biometricsSecurityLevel: "strong",
  });
  const result = await (isAndroid ? endIfLost(answer) : answer);
  // The prompt's "Cancel" button may cover a key of the PIN pad, and people tap twice.
  blockTaps();
  if (result.success) return true;
  throw biometricError(result.error);
}

/** Rejects if the phone has no sensor, or the customer hasn't set it up. */
export const biometricKind = (): Promise<BiometricKind> => markHandled(kind());

/** Resolves with true when the customer is recognised. Rejects with a `BiometricError` otherwise. */
export const authenticate = (reason: string, texts: BiometricTexts): Promise<boolean> =>
  markHandled(prompt(reason, texts));
