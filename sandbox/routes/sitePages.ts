// Pages of the insurer's website that consist of a text and perhaps a form, and the forms that customers send.
import type { Context, Hono } from "hono";
import type { Env } from "../browsers";
import { findWhatsOn } from "../data/content/whatsOn";
import { fertilityPages } from "../data/fertilityPages";
import { formNamed, isForm } from "../data/forms";
import { profilePages } from "../data/profilePages";
import { findService } from "../data/services";
import type { SitePage } from "../data/sitePage";
import { clinicsPage } from "../pages/clinicsPage";
import { formConfirmation } from "../pages/pageForm";
import { languageOf } from "../pages/pageLayout";
import { sitePage } from "../pages/sitePage";
import { type Answers, getAnswersToShow, getEditableAnswers, storeAnswers, visitorOf } from "../sentForms";

/** Sends the page, with the customer's earlier answers. `subject` tells pages with the same form apart. */
function show(c: Context<Env>, page: SitePage | undefined, subject = "") {
  // Callers can pass the result of a lookup straight in, because an unknown id ends here as a 404.
  if (!page) return c.notFound();
  const customer = visitorOf(c);
  // Earlier answers are looked up by form and subject, but the editable ones below by form alone.
  // Both stay empty for an unknown visitor or a page without a form.
  const answers = customer && page.form && getAnswersToShow(c.var.browser, customer.jovId, page.form, subject);
  const chosen = customer && page.form && getEditableAnswers(c.var.browser, customer.jovId, page.form);
  return c.html(sitePage(languageOf(c.req.param("language")), page, { customer, answers, chosen, subject }));
}

export function sitePagesRoutes(app: Hono<Env>): void {
  const site = "/web/:language{en|zh}";
  app.get(`${site}/clinics`, (c) => c.html(clinicsPage(languageOf(c.req.param("language")), visitorOf(c))));
  app.get(`${site}/partners/fertility/:page`, (c) => show(c, fertilityPages.get(c.req.param("page"))));
  // The uid doubles as the subject, so two entries with the same form keep separate answers.
  app.get(`${site}/whats-on/:uid`, (c) => show(c, findWhatsOn(c.req.param("uid")), c.req.param("uid")));
  app.get(`${site}/customerprofile/:id`, (c, next) => {
    const page = profilePages.get(c.req.param("id"));
    // An id without a profile page is passed on, so that a route registered later for the same
    // path can answer it. Calling `show` with undefined would end the request with a 404 instead.
    return page ? show(c, page) : next();
  });
  app.get(`${site}/services/:id`, (c) => {
    const service = findService(c.req.param("id"));
    // The service's label becomes the page's title. For an unknown id the expression is undefined,
    // and `show` replies with a 404.
    return show(c, service && { ...service, title: service.label }, c.req.param("id"));
  });

  app.post(`${site}/forms/:name`, async (c) => {
    const { language, name } = c.req.param();
    // Unknown form names stop here, before the body is read or anything is stored.
    if (!isForm(name)) return c.notFound();
    const answers = (await c.req.parseBody()) as Answers;
    const customer = visitorOf(c);
    // Answers are stored only for a known customer, though everyone gets the confirmation. The
    // subject must equal the one the page was shown with, or the answers won't be found again; a
    // missing one becomes "", the default in `show`.
    if (customer) storeAnswers(c.var.browser, customer.jovId, name, c.req.query("subject") ?? "", answers);
    return c.html(formConfirmation(languageOf(language), formNamed(name), answers));
  });
}
