// Tickets: texts from which a partner learns who the customer is. Each is valid for one partner only.
import { type Browser, perBrowser } from "./browsers";

interface Ticket {
  partner: string;
  jovId: string;
  /** Other data that the app has sent to the partner, which its page shows. */
  sentData: Record<string, string>;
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
