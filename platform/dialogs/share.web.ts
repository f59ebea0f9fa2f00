// Shows a panel with the shared text. The tester chooses the result.
import { createElement } from "react";
import { showPanel } from "../host/panels";
import { type ShareOutcome, SharePanel } from "../host/SharePanel";
import { markHandled } from "../markHandled";
import { getSimulatedAnswers, recordCall } from "../simulator";
import type { SharedText } from "./share";

declare module "../simulator" {
  interface SimulatedAnswers {
    /** If set, the result of each call, which then shows no panel. */
    share: { next: ShareOutcome | undefined };
  }
}

async function play(name: string, shared: Readonly<Record<string, unknown>>): Promise<void> {
  recordCall("share", name, shared);
  const { next } = getSimulatedAnswers("share", { next: undefined });
  const outcome = next ?? (await ask(shared));
  if (outcome === "failed") throw new Error("Sharing failed");
}

const ask = (shared: Readonly<Record<string, unknown>>): Promise<ShareOutcome> =>
  new Promise((resolve) => {
    const onAnswer = (outcome: ShareOutcome) => {
      close();
      resolve(outcome);
    };
    const close = showPanel(createElement(SharePanel, { shared, onAnswer }));
  });

export const share = (shared: SharedText): Promise<void> => markHandled(play("share", { ...shared }));
export const shareTo = (options: Readonly<Record<string, string>>): Promise<void> =>
  markHandled(play("shareTo", options));
