// The tracker platform's website, and the partners' pages on which customers connect their watches.
import type { Hono } from "hono";
import type { Browser, Env } from "../browsers";
import type { Customer } from "../data/customers";
import { type Language, languageOf } from "../pages/pageLayout";
import { type Participant, stepChallengesPage, teamPage } from "../pages/stepChallengePages";
import { connectionResultPage, watchSignInPage } from "../pages/trackerPartnerPages";
import { wellnessPage, wellnessTextPage, wellnessTitles } from "../pages/wellnessPages";
import { answeredAt, getAnswersToShow } from "../sentForms";
import { getTokenOwner } from "../tokens";
import * as accounts from "../trackerAccounts";

const toParticipant = (browser: Browser, customer: Customer, account: accounts.Account): Participant => ({
  customer,
  answersTo: (form, subject) => getAnswersToShow(browser, customer.jovId, form, subject),
  stepsIn(challenge) {
    const joined = answeredAt(browser, customer.jovId, "challenge", challenge);
    return joined === undefined ? 0 : accounts.stepsSince(account, joined);
  },
});

function challengePage(language: Language, target: string, participant: Participant) {
  const title = wellnessTitles.get(target)?.[language] ?? "";
  if (["challenges", "join-challenge", "ranking"].includes(target))
    return stepChallengesPage(language, title, participant);
  if (target === "create-team") return teamPage(language, title, "team", participant);
  return target === "join-team" ? teamPage(language, title, "team-code", participant) : undefined;
}

export function wellnessRoutes(app: Hono<Env>): void {
  const site = "/web/:language{en|zh}";

  app.get(`${site}/wellness/app`, (c) => {
    const { page = "home", token = "" } = c.req.query();
    const language = languageOf(c.req.param("language"));
    const customer = getTokenOwner(token);
    const account = customer && accounts.accountOf(c.var.browser, accounts.userIdOf(customer));
    const challenge = account && challengePage(language, page, toParticipant(c.var.browser, customer, account));
    if (challenge) return c.html(challenge);
    const steps = account && {
      sources: accounts.stepsOf(account),
      watches: accounts.connectedWatches(account),
      lastUpload: Math.max(0, ...account.uploads.values()),
    };
    return c.html(wellnessPage(language, page, steps));
  });

  app.get(`${site}/wellness/:id`, (c) => {
    const page = wellnessTextPage(languageOf(c.req.param("language")), c.req.param("id"));
    return page ? c.html(page) : c.notFound();
  });

  // ---- partners ----

  app.get(`${site}/partners/trackers/:end{connected|not-connected}`, (c) => {
    const isConnected = c.req.param("end") === "connected";
    return c.html(
      connectionResultPage(languageOf(c.req.param("language")), isConnected, c.req.query("closes") === "true"),
    );
  });

  app.get(`${site}/partners/trackers/:watch{garmin|fitbit|googlefitcloud}`, (c) => {
    const watch = c.req.param("watch") as accounts.Watch;
    const { state = "", answer, client_id, scope, redirect_uri = "" } = c.req.query();
    const end = (isConnected: boolean) => {
      const query = new URLSearchParams({ state, ...(watch === "googlefitcloud" && { closes: "true" }) });
      return c.redirect(`${isConnected ? "connected" : "not-connected"}?${query}`);
    };
    if (answer) {
      const signIn = accounts.endSignIn(c.var.browser, state, answer === "allow");
      return end(Boolean(signIn) && answer === "allow");
    }
    // Refuses the sign-in if the app has lost a part of the address.
    const isComplete =
      client_id === "JOV" && scope === "activity heart_rate" && redirect_uri.endsWith("/partners/trackers/connected");
    if (!isComplete || accounts.findSignIn(c.var.browser, state)?.watch !== watch) return end(false);
    return c.html(watchSignInPage(languageOf(c.req.param("language")), watch, state));
  });
}
