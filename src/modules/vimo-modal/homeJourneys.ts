import type { ModalTemplate, ModalTemplates } from "./types";

export interface HomeJourney {
  journeyName: string;
  journeyOrder: number;
  template: ModalTemplate;
}

/**
 * Returns the templates that are pop-ups of the home screen. Leaves out those without a valid position, which would
 * block all others.
 */
export const homeJourneys = (modals: ModalTemplates = {}): HomeJourney[] =>
  Object.values(modals).flatMap((template) => {
    const { journeyName, journeyOrder } = template?.query ?? {};
    const order = Number(journeyOrder);
    return template && journeyName && order > 0 ? [{ journeyName, journeyOrder: order, template }] : [];
  });
