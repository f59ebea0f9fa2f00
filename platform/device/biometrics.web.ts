// Shows a panel instead of the phone's sensor.
import { createElement } from "react";
import { BiometricPanel } from "../host/BiometricPanel";
import { showPanel } from "../host/panels";
import { markHandled } from "../markHandled";
import { getSimulatedAnswers, recordCall, simulate } from "../simulator";
import { biometricError } from "./biometricErrors";
import type { BiometricKind, BiometricTexts } from "./biometrics";
import { buildSetting } from "./buildSettings";
import { os } from "./os";

/** The sensor's result: success, or the reason for the failure. */
export type BiometricOutcome = "recognised" | "cancel" | "fail" | "lockout" | "not_enrolled" | "not_available";

declare module "../simulator" {
  interface SimulatedAnswers {
    biometrics: {
      kind: BiometricKind | "none";
      /** The result of the next prompt, which then shows no panel. */
      next: BiometricOutcome | undefined;
    };
  }
}

/** Returns the simulated sensor. Only LOCAL builds have one, because anybody can press the panel's buttons. */
function sensor(): BiometricKind | "none" {
  if (buildSetting("APP_VERSION_ENV") !== "LOCAL") return "none";
  return os() === "ios" ? "FaceID" : "TouchID";
}

const simulatedBiometrics = () => getSimulatedAnswers("biometrics", { kind: sensor(), next: undefined });

async function readKind(): Promise<BiometricKind> {
  recordCall("biometrics", "biometricKind");
  const { kind } = simulatedBiometrics();
  if (kind === "none") throw biometricError("not_enrolled");
  return os() === "android" ? "TouchID" : kind;
}

function askSensor(reason: string, texts: BiometricTexts): Promise<BiometricOutcome> {
  const { kind, next } = simulatedBiometrics();
  simulate({ biometrics: { next: undefined } });
  if (next) return Promise.resolve(next);
  return new Promise((resolve) => {
    const onAnswer = (outcome: BiometricOutcome) => {
      close();
      resolve(outcome);
    };
    const close = showPanel(createElement(BiometricPanel, { isFace: kind === "FaceID", reason, texts, onAnswer }));
  });
}

const CODES: Partial<Record<BiometricOutcome, string>> = { cancel: "user_cancel", fail: "authentication_failed" };

async function prompt(reason: string, texts: BiometricTexts): Promise<boolean> {
  recordCall("biometrics", "authenticate", reason, texts);
  const outcome = simulatedBiometrics().kind === "none" ? "not_enrolled" : await askSensor(reason, texts);
  if (outcome === "recognised") return true;
  throw biometricError(CODES[outcome] ?? outcome);
}

export const biometricKind = (): Promise<BiometricKind> => markHandled(readKind());
export const authenticate = (reason: string, texts: BiometricTexts): Promise<boolean> =>
  markHandled(prompt(reason, texts));
