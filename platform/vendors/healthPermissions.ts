// Simulates the systems' questions for the permission to read the customer's steps. Each system asks in its own way.
// The answers are stored until the app is deleted.
import { createElement } from "react";
import { locale, os } from "../device/os";
import { showPanel } from "../host/panels";
import { type Question, QuestionPanel } from "../host/QuestionPanel";
import { emit, getSimulatedAnswers } from "../simulator";
import * as plainStore from "../storage/plainStore";

/** "health" and "fitness" are iOS only. */
type HealthPermission = "health" | "fitness" | "activity" | "googleFit";

declare module "../simulator" {
  interface SimulatedAnswers {
    health: {
      /** The customer's answer to the next questions, which then show no panel. */
      answer: boolean | undefined;
    };
  }
}

interface Answer {
  isAllowed: boolean;
  /** The number of refusals. */
  refusals: number;
}

const KEY = "phone/healthPermissions";

/** The number of times that the system asks. Google's page can always be opened again. */
const MAX_QUESTIONS: Record<HealthPermission, number> = {
  health: 1,
  fitness: 1,
  activity: 2,
  googleFit: Number.POSITIVE_INFINITY,
};

const english: Record<HealthPermission, Question> = {
  health: {
    title: "Health",
    message: "“Vimo by JOV” would like to read your steps.",
    refuse: "Don't Allow",
    allow: "Allow",
  },
  fitness: {
    title: "Motion & Fitness",
    message: "“Vimo by JOV” would like to access your motion and fitness activity.",
    refuse: "Don't Allow",
    allow: "Allow",
  },
  activity: {
    title: "Physical activity",
    message: "Allow Vimo by JOV to access your physical activity?",
    refuse: "Don't allow",
    allow: "Allow",
  },
  googleFit: {
    title: "Google Fit",
    message: "Vimo by JOV wants to see your physical activity data in Google Fit.",
    refuse: "Cancel",
    allow: "Continue",
  },
};
const chinese: typeof english = {
  health: { title: "健康", message: "「Vimo by JOV」想讀取您的步數。", refuse: "不允許", allow: "允許" },
  fitness: {
    title: "動作與健身",
    message: "「Vimo by JOV」想取用您的動作與健身活動。",
    refuse: "不允許",
    allow: "允許",
  },
  activity: {
    title: "體能活動",
    message: "要允許「Vimo by JOV」存取您的體能活動嗎？",
    refuse: "不允許",
    allow: "允許",
  },
  googleFit: {
    title: "Google Fit",
    message: "「Vimo by JOV」想查看您在 Google Fit 的體能活動資料。",
    refuse: "取消",
    allow: "繼續",
  },
};

async function readAnswers(): Promise<Partial<Record<HealthPermission, Answer>>> {
  const text = await plainStore.get(KEY);
  return text ? JSON.parse(text) : {};
}

async function storeAnswer(permission: HealthPermission, answer: Answer): Promise<void> {
  await plainStore.set(KEY, JSON.stringify({ ...(await readAnswers()), [permission]: answer }));
}

const showQuestion = (permission: HealthPermission): Promise<boolean> =>
  new Promise((resolve) => {
    const texts = (locale().startsWith("zh") ? chinese : english)[permission];
    const onAnswer = (isAllowed: boolean) => {
      close();
      resolve(isAllowed);
    };
    const close = showPanel(createElement(QuestionPanel, { ...texts, onAnswer }));
  });

export const isAllowed = async (permission: HealthPermission): Promise<boolean> =>
  (await readAnswers())[permission]?.isAllowed ?? false;

/**
 * Shows the system's question. Resolves with "not asked" if the customer has already given the permission, or refused
 * it for good. In browsers, the simulated app isn't in the foreground while the question is open.
 */
export async function requestHealthPermission(
  permission: HealthPermission,
): Promise<"allowed" | "refused" | "not asked"> {
  const known = (await readAnswers())[permission] ?? { isAllowed: false, refusals: 0 };
  if (known.isAllowed || known.refusals >= MAX_QUESTIONS[permission]) return "not asked";
  emit({ type: "appState", state: os() === "ios" ? "inactive" : "background" });
  const isGiven = getSimulatedAnswers("health", { answer: undefined }).answer ?? (await showQuestion(permission));
  await storeAnswer(permission, { isAllowed: isGiven, refusals: known.refusals + (isGiven ? 0 : 1) });
  emit({ type: "appState", state: "active" });
  return isGiven ? "allowed" : "refused";
}

export const revokeHealthPermission = (permission: HealthPermission): Promise<void> =>
  storeAnswer(permission, { isAllowed: false, refusals: 0 });
