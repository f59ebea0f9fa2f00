// Stores the forms that customers send from web pages. The pages show them at the next visit.
import type { Context } from "hono";
import { type Browser, type Env, perBrowser } from "./browsers";
import { type Customer, customerById } from "./data/customers";
import { type FormName, formNamed } from "./data/forms";
import { getRequestingCustomerId } from "./tokens";

export type Answers = Readonly<Record<string, string>>;

const sent = perBrowser(() => new Map<string, { answers: Answers; time: number }>());

/** `subject`, such as a policy number, tells pages with the same form apart. */
const keyOf = (jovId: string, form: FormName, subject: string) => [jovId, form, subject].join("\n");

export const storeAnswers = (
  browser: Browser,
  jovId: string,
  form: FormName,
  subject: string,
  answers: Answers,
): unknown => sent(browser).set(keyOf(jovId, form, subject), { answers, time: Date.now() });

export const lastAnswers = (browser: Browser, jovId: string, form: FormName, subject = ""): Answers | undefined =>
  sent(browser).get(keyOf(jovId, form, subject))?.answers;

export const answeredAt = (browser: Browser, jovId: string, form: FormName, subject = ""): number | undefined =>
  sent(browser).get(keyOf(jovId, form, subject))?.time;

/** Returns the answers that a page shows instead of its form. Returns undefined if the page shows the form. */
export const getAnswersToShow = (browser: Browser, jovId: string, form: FormName, subject = ""): Answers | undefined =>
  formNamed(form).isEmptyOnReturn || formNamed(form).isEditable
    ? undefined
    : lastAnswers(browser, jovId, form, subject);

/** Returns the answers that are filled into an editable form. Returns undefined for other forms. */
export const getEditableAnswers = (browser: Browser, jovId: string, form: FormName): Answers | undefined =>
  formNamed(form).isEditable ? lastAnswers(browser, jovId, form) : undefined;

/** Returns the customer with the contact details that they sent last. */
export function getUpdatedCustomer(browser: Browser, jovId: string): Customer | undefined {
  const customer = customerById(jovId);
  const details = lastAnswers(browser, jovId, "contact-details");
  if (!customer || !details) return customer;
  const { email = "", mobile = "", address = "" } = details;
  return { ...customer, profile: { ...customer.profile, email: [email], mobileNo: [mobile], address } };
}

/** Returns the customer who opened a page: by the token that the app has sent, or by the id in the page's address. */
export const visitorOf = (c: Context<Env>): Customer | undefined =>
  getUpdatedCustomer(c.var.browser, getRequestingCustomerId(c)) ??
  getUpdatedCustomer(c.var.browser, c.req.query("customer") ?? "");
