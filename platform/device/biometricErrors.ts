// Converts the phone's biometric errors into the names that screens expect.

class BiometricError extends Error {
  constructor(
    name: string,
    readonly details: string,
  ) {
    super(details || name);
    this.name = name;
  }
}

const CANCELLED = "LAErrorUserCancel";

const NAMES: Record<string, string> = {
  user_cancel: CANCELLED,
  system_cancel: CANCELLED,
  app_cancel: CANCELLED,
  user_fallback: CANCELLED,
  authentication_failed: "LAErrorAuthenticationFailed",
  not_enrolled: "LAErrorTouchIDNotEnrolled",
  not_available: "LAErrorTouchIDNotAvailable",
};

/** Returns the error for one of the phone's codes. For an unknown code, the code is the name. */
export function biometricError(code: string): BiometricError {
  if (code === "lockout") return new BiometricError("Touch ID Error", "Too many attempts. Try again later.");
  return new BiometricError(Object.hasOwn(NAMES, code) ? (NAMES[code] ?? code) : code, "");
}
