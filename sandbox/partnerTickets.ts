// By these texts a partner learns who comes. Each is made for one partner, and means nothing to the others.
import { type Browser, perBrowser } from "./browsers";

interface Ticket {
  partner: string;
  jovId: string;
  /** What else the partner has been told before the customer came. */
  told: Record<string, string>;
}

const tickets = perBrowser(() => new Map<string, Ticket>());

export function issueTicket(browser: Browser, ticket: Ticket, ending = ""): string {
  const text = `${ticket.partner}.${crypto.randomUUID()}${ending}`;
  tickets(browser).set(text, ticket);
  return text;
}

export const readTicket = (browser: Browser, text: string, partner: string): Ticket | undefined => {
  const ticket = tickets(browser).get(text);
  return ticket?.partner === partner ? ticket : undefined;
};
