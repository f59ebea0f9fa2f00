import type { ModalTemplate, ModalTemplates } from "./types";

export interface HomeJourney {
  journeyName: string;
  journeyOrder: number;
  template: ModalTemplate;
}

/** The templates that are pop-ups of the home screen. One without a proper place would hold up all others. */
export const homeJourneys = (modals: ModalTemplates = {}): HomeJourney[] =>
  Object.values(modals).flatMap((template) => {
    const { journeyName, journeyOrder } = template?.query ?? {};
    const order = Number(journeyOrder);
    return template && journeyName && order > 0 ? [{ journeyName, journeyOrder: order, template }] : [];
  });
