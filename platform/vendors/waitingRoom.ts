// Lets customers in one after the other while the insurer's services are busy. A stand-in for the vendor's package.
import { createElement } from "react";
import { showPanel } from "../host/panels";
import { QueuePage, type QueuePlace } from "../host/QueuePage";
import { Listeners } from "../listeners";
import { markHandled } from "../markHandled";
import { onReset, recordCall } from "../simulator";
import { hasStandIns, requestStandIn } from "./standIn";

export interface QueueRequest {
  customerId: string;
  queueId: string;
  /** A new token starts at the end of the queue. */
  enqueueToken: string;
  layout: string;
  language: string;
}

export interface QueueResult {
  token: string;
  /** "Passed", "Disabled", "Unavailable", "RestartedSession" or another one. */
  state: string;
}

export type QueueEvent = "openingQueueView" | "webViewClosed";

const listeners: Record<QueueEvent, Listeners<void>> = {
  openingQueueView: new Listeners(),
  webViewClosed: new Listeners(),
};

onReset(() => {
  for (const list of Object.values(listeners)) list.clear();
});

export function onceQueueEvent(event: QueueEvent, handler: () => void): () => void {
  const stop = listeners[event].add(() => {
    stop();
    handler();
  });
  return stop;
}

async function askForPlace({ queueId, ...request }: QueueRequest): Promise<QueuePlace> {
  const reply = await requestStandIn(`waitingRoom/${encodeURIComponent(queueId)}`, request);
  return { token: String(reply.token ?? ""), state: String(reply.state), before: Number(reply.before ?? 0) };
}

/** Only one queue can be shown. A new run replaces the last one, whose promise then never settles. */
let latest: QueueRequest | undefined;
let closeLast = () => {};

/** Shows the queue's page until it's the customer's turn. If they close it, the promise never settles. */
const wait = (request: QueueRequest, { before }: QueuePlace): Promise<QueueResult> =>
  new Promise((resolve) => {
    const onTurn = ({ token, state }: QueuePlace) => {
      close();
      resolve({ token, state });
    };
    const onClose = () => {
      close();
      listeners.webViewClosed.call();
    };
    const ask = () => askForPlace(request);
    const hide = showPanel(createElement(QueuePage, { before, language: request.language, ask, onTurn, onClose }));
    const close = () => {
      closeLast = () => {};
      hide();
    };
    closeLast = close;
    listeners.openingQueueView.call();
  });

async function run(request: QueueRequest): Promise<QueueResult> {
  recordCall("waitingRoom", "runQueue", request);
  if (!hasStandIns()) return { token: "", state: "Disabled" };
  latest = request;
  closeLast();
  const place = await askForPlace(request);
  if (latest !== request) return new Promise(() => {});
  return place.state === "Waiting" ? wait(request, place) : { token: place.token, state: place.state };
}

export const runQueue = (request: QueueRequest): Promise<QueueResult> => markHandled(run(request));
