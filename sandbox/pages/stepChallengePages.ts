// Step challenges in the tracker platform's web app. Customers join alone or with a team, and see the ranking.
import { html } from "hono/html";
import type { Customer } from "../data/customers";
import type { FormName } from "../data/forms";
import { stepChallenges } from "../data/stepChallenges";
import type { Answers } from "../sentForms";
import { followLinksScript, pageTitleScript } from "./appBridge";
import { pageForm, pageFormScript } from "./pageForm";
import { insurerPage, type Language } from "./pageLayout";

/**
 * Builds two kinds of page from a Participant: the list of step challenges, and a page with one
 * form of the team. The caller supplies the customer's sent answers and step counts as functions,
 * so nothing is stored or looked up here except the challenges themselves. Sent answers decide
 * whether a challenge's card has a ranking below its form. The scripts then work on the finished
 * page, and a reload after sending brings the ranking.
 */
const texts = {
  en: {
    prize: "For everybody who makes it: ",
    ranking: "Ranking",
    steps: "steps",
    together: "It's easier together",
    create: "Create a team",
    join: "Join a team",
  },
  zh: {
    prize: "完成獎賞：",
    ranking: "排行榜",
    steps: "步",
    together: "結伴同行，倍添動力",
    create: "建立團隊",
    join: "加入團隊",
  },
};

export interface Participant {
  /**
   * Both pages take this object apart and call its functions without the original object, so they
   * must be its own properties and must not depend on `this`.
   */
  customer: Customer;
  /** Returns what the customer has sent with a form. */
  answersTo(form: FormName, subject?: string): Answers | undefined;
  /** Returns the number of steps since the customer joined the challenge. */
  stepsIn(challenge: string): number;
}

/**
 * Both team buttons open the same screen, and `showView` chooses what it shows there.
 */
const view = (name: string) =>
  `aktivo-onboarding?moduleName=aktivo-onboarding&screenName=challengeNew&showView=${name}`;

/**
 * Sorts a copy, so the caller's list keeps its order. Equal counts keep their order in the list
 * and still get different positions: with 5,000 steps each, the customer, who is added last, comes
 * after the other.
 */
function ranking(language: Language, everybody: readonly (readonly [string, number])[]) {
  const t = texts[language];
  const rows = [...everybody]
    .sort(([, a], [, b]) => b - a)
    .map(
      ([name, steps], index) =>
        html`<div><dt>${index + 1}. ${name}</dt><dd>${steps.toLocaleString("en")} ${t.steps}</dd></div>`,
    );
  return html`<h2>${t.ranking}</h2><dl class="rows">${rows}</dl>`;
}

/** Reloads the page after a form is sent, because the ranking is only in the new page. */
const showRanking = `
  for (const form of document.querySelectorAll("form.sent")) form.addEventListener("sent", () => location.reload());
`;

export function stepChallengesPage(language: Language, title: string, { customer, ...participant }: Participant) {
  const t = texts[language];
  const cards = [...stepChallenges].map(([subject, { name, task, prize, others }]) => {
    const answers = participant.answersTo("challenge", subject);
    // Without a nickname the name is empty, but the pair is used only if there are answers.
    const own = [answers?.nickname ?? "", participant.stepsIn(subject)] as const;
    return html`<section class="card">
      <h2>${name[language]}</h2>
      <p>${task[language]}</p>
      <p>${t.prize}${prize[language]}</p>
      ${pageForm(language, { name: "challenge", subject, customer, answers })}
      ${answers && ranking(language, [...others, own])}
    </section>`;
  });
  const content = html`
    <h1>${title}</h1>
    ${cards}
    <h2>${t.together}</h2>
    <button class="plain" data-link="${view("createTeamModal")}">${t.create}</button>
    <button class="plain" data-link="${view("joinTeamModal")}">${t.join}</button>`;
  return insurerPage(language, title, content, pageTitleScript + followLinksScript + pageFormScript + showRanking);
}

export function teamPage(language: Language, title: string, name: FormName, { customer, answersTo }: Participant) {
  const content = html`<h1>${title}</h1>${pageForm(language, { name, customer, answers: answersTo(name) })}`;
  return insurerPage(language, title, content, pageTitleScript + pageFormScript);
}
