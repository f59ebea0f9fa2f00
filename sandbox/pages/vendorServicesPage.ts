// Lists what the app has sent to the simulated services of other vendors, and controls the waiting room.
import { html, raw } from "hono/html";
import type { Fault } from "../faults";

/**
 * Builds a page for testers, with the reports of what the app has sent and a list of possible
 * responses for each queue of the waiting room. Each choice is a complete fault as JSON, which the
 * page's script posts to the server unchanged. On the next load, the faults that the caller passes
 * in decide which choice is selected. Meanwhile the script fetches the same page every two seconds
 * and takes over its reports.
 */
export interface Report {
  time: number;
  service: string;
  name: string;
  content: unknown;
}

/**
 * The keys are the last part of the queue's route, the values are the labels on the page.
 */
const queues = { service: "Service queue", campaign: "Campaign queue" };

/** The waiting room's possible responses, each as a fault of its route. */
const answers: Record<string, Omit<Fault, "route">> = {
  "Let everybody in": {},
  "Let customers wait": { body: { state: "Waiting", before: 12 } },
  Disabled: { body: { state: "Disabled" } },
  Unavailable: { body: { state: "Unavailable" } },
  "Start again, once": { body: { state: "RestartedSession" }, times: 1 },
  Broken: { status: 500 },
};

/**
 * No fault at all equals the empty answer, as status and body are undefined in both, so "Let
 * everybody in" is selected by default. `times` is not compared. Bodies are compared as text, so
 * their keys must be in the same order.
 */
const sameAnswer = (fault: Fault | undefined, answer: Omit<Fault, "route">) =>
  fault?.status === answer.status && JSON.stringify(fault?.body) === JSON.stringify(answer.body);

function queueChoice(queue: string, label: string, faults: readonly Fault[]) {
  const route = `/phone/waitingRoom/${queue}`;
  const current = faults.find((fault) => fault.route === route);
  const options = Object.entries(answers).map(([name, answer]) => {
    // For "Broken" in the service queue, this is
    // {"route":"/phone/waitingRoom/service","status":500}.
    const value = JSON.stringify({ route, ...answer });
    return html`<option value="${value}" ${sameAnswer(current, answer) ? "selected" : ""}>${name}</option>`;
  });
  return html`<label>${label}<select>${options}</select></label>`;
}

/**
 * Cuts "14:05:09 GMT+0800" down to "14:05:09", in the time zone of the server, not of the browser.
 */
const time = (ms: number) => new Date(ms).toTimeString().slice(0, 8);

const row = ({ time: at, service, name, content }: Report) => html`<tr>
  <td>${time(at)}</td><td>${service}</td><td>${name}</td><td><pre>${JSON.stringify(content, null, 1)}</pre></td>
</tr>`;

/**
 * The lists are never replaced, so they keep their listeners, but a fault set elsewhere shows only
 * after a reload. The first `tbody` is exchanged, so the reports' table must stay the first one.
 */
const script = `
  for (const select of document.querySelectorAll("select")) {
    select.addEventListener("change", () =>
      fetch("/sandbox/faults", { method: "POST", body: select.value, headers: { "content-type": "application/json" } }));
  }
  // Replaces only the reports, so that an open list of responses stays open.
  setInterval(async () => {
    const page = new DOMParser().parseFromString(await (await fetch(location.href, { headers: { accept: "text/html" } })).text(), "text/html");
    document.querySelector("tbody").replaceWith(page.querySelector("tbody"));
  }, 2000);
`;

export function vendorServicesPage(reports: readonly Report[], faults: readonly Fault[]) {
  // `map` makes a new array, so `reverse` leaves the caller's reports in order. The last report
  // comes first.
  const rows = reports.map(row).reverse();
  return html`<!doctype html>
<html lang="en">
  <head>
    <title>Vendors' services</title>
    <meta name="viewport" content="width=device-width, initial-scale=1">
    <style>
      body { margin: 32px auto; max-width: 1100px; padding: 0 24px; font: 16px/1.5 system-ui, sans-serif; color: #1b1c2e }
      h1 { font-size: 28px } h2 { margin-top: 32px; font-size: 18px }
      label { display: inline-flex; flex-direction: column; gap: 4px; margin-right: 24px }
      select { padding: 8px; font: inherit }
      table { width: 100%; border-collapse: collapse }
      th, td { padding: 8px 12px 8px 0; border-bottom: 1px solid #ddd; text-align: left; vertical-align: top }
      td:nth-child(3) { max-width: 240px; overflow-wrap: anywhere }
      pre { margin: 0; font-size: 13px; white-space: pre-wrap; overflow-wrap: anywhere }
    </style>
  </head>
  <body>
    <h1>Vendors' services</h1>
    <h2>Waiting room</h2>
    ${Object.entries(queues).map(([queue, label]) => queueChoice(queue, label, faults))}
    <h2>Sent by the app</h2>
    <table>
      <thead><tr><th>Time</th><th>Service</th><th>Name</th><th>Content</th></tr></thead>
      <tbody>${rows}</tbody>
    </table>
    <script>${raw(script)}</script>
  </body>
</html>`;
}
