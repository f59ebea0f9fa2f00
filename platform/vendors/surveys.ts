// Surveys inside the app. The service decides which survey is shown. A stand-in for the vendor's package.
import { createElement } from "react";
import { askInPanel } from "../dialogs/questions";
import { SurveyPanel, type SurveyQuestion } from "../host/SurveyPanel";
import { markHandled } from "../markHandled";
import { onReset, recordCall } from "../simulator";
import { hasStandIns, requestStandIn } from "./standIn";

let strings: Record<string, string> = {};
/** The questions of the surveys whose last evaluation passed, by the survey's id ("intercept"). */
let questions = new Map<string, SurveyQuestion>();

onReset(() => {
  strings = {};
  questions = new Map();
});

async function send(path: string, body: object): Promise<Record<string, unknown>> {
  return hasStandIns() ? requestStandIn(`surveys/${path}`, body) : {};
}

/** Sets a value that the service's rules and questions can use. */
export function setString(name: string, value: string): void {
  strings = { ...strings, [name]: value };
}

export function registerViewVisit(view: string): void {
  markHandled(send("visits", { view }));
}

/** Never rejects, because screens wait for it. */
export async function initialize(brandId: string, projectId: string, externalId: string): Promise<void> {
  await send("projects", { brandId, projectId, externalId }).catch(() => undefined);
}

function readQuestion(reply: Record<string, unknown>): SurveyQuestion | undefined {
  const { text, lowest, highest, close } = Object(reply.question);
  if (!reply.passed || typeof text !== "string") return undefined;
  return { text, lowest: String(lowest), highest: String(highest), close: String(close) };
}

async function ask(interceptId: string): Promise<unknown> {
  recordCall("surveys", "evaluate", interceptId);
  questions.delete(interceptId);
  const reply = await send("evaluations", { interceptId, strings });
  const question = readQuestion(reply);
  if (question) questions.set(interceptId, question);
  return reply;
}

async function show(interceptId: string): Promise<void> {
  recordCall("surveys", "display", interceptId);
  const question = questions.get(interceptId);
  if (!question) return;
  questions.delete(interceptId);
  const answer = askInPanel<number>((onAnswer) => createElement(SurveyPanel, { question, onAnswer }));
  markHandled(answer.then((score) => send("answers", { interceptId, score, strings })));
}

/** Asks the service if the customer may see this survey. */
export const evaluate = (interceptId: string): Promise<unknown> => markHandled(ask(interceptId));
/** Shows the question if the last evaluation passed. */
export const display = (interceptId: string): Promise<void> => markHandled(show(interceptId));

/** Shows the survey that a notification names, if the service allows it. */
export function displayTarget(target: string): void {
  markHandled(ask(target).then(() => show(target)));
}
