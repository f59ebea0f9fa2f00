// The back end's switches in the panel beside the phone. Each sets the response of one route. The first choice is the
// normal response.
import { readFileSync } from "node:fs";
import { join } from "node:path";
import type { Fault } from "../faults";
import { CONSENT_KEY, consentResponses } from "./trackerConsents";

type Answer = Omit<Fault, "route">;

interface Switch {
  label: string;
  route: string;
  answers: Record<string, Answer>;
  /** An action type that is dispatched in the app after each choice, to make it send the request again. */
  action?: string;
}

const slow = (seconds: number) => ({ [`Answers after ${seconds} s`]: { delay: seconds * 1000 } });
const error = { "Error 500": { status: 500 } };

/** Replaces a page with one that links to all faulty pages. */
const faultyPages = {
  "Shows faulty pages": { body: readFileSync(join(__dirname, "../pages/troubles.html"), "utf8") },
};

const status = (appVersion: object, systemStatus = {}): Answer => ({ body: { appVersion, systemStatus } });
const upgrade = (statusCode: string) => status({ statusCode, reconfirmDelay: 60, url: "https://www.jov.example/app" });
const hotline = (label: string) => ({ [label]: { text: "2519 0000", deeplink: "tel:+85225190000" } });
const maintenance = {
  status: "MAINTENANCE",
  en: { title: "Back at six", content: "We are improving our services.", cs: hotline("Urgent help") },
  zh: { title: "六時恢復服務", content: "我們正在提升服務。", cs: hotline("緊急支援") },
};

export const switches: readonly Switch[] = [
  {
    label: "App start",
    route: "/api/app-info",
    answers: {
      Works: {},
      ...error,
      ...slow(12),
      "Sends a web page": { body: "<h1>Sorry</h1>" },
      "Sends nothing useful": { body: {} },
    },
  },
  {
    label: "Status",
    route: "/api/system-status",
    action: "FETCH_SYSTEM_STATUS_REQUEST",
    answers: {
      "All is well": {},
      Maintenance: status({}, maintenance),
      "Upgrade advised": upgrade("ADVISED_UPGRADE"),
      "Upgrade needed": upgrade("MANDATORY_UPGRADE"),
      ...error,
    },
  },
  {
    label: "Sign-in page",
    route: "/sign-in",
    answers: { Works: {}, ...slow(12), ...error, ...faultyPages },
  },
  {
    label: "Shop",
    route: "/api/vimo/ecomm/app/token",
    answers: { Works: {}, ...slow(3), ...error, "Refuses the customer": { status: 403 } },
  },
  {
    label: "Leaflets",
    route: "/api/public/documents/*",
    answers: { Work: {}, ...slow(3), "Are missing": { status: 404 } },
  },
  {
    label: "Read state",
    route: "/api/customer-state/vimo/readState",
    answers: { Works: {}, ...slow(3), ...error },
  },
  {
    label: "My Profile",
    route: "/api/customer-profile",
    answers: { Works: {}, ...slow(5), ...error },
  },
  {
    label: "Policies",
    route: "/api/policies",
    answers: { Works: {}, ...slow(3), ...error },
  },
  {
    label: "Health policy",
    route: "/api/health-policies/*",
    answers: { Works: {}, ...slow(3), ...error, "Refuses the customer": { status: 403 } },
  },
  {
    label: "Policy documents",
    route: "/api/policy-documents/*",
    answers: { Works: {}, ...slow(6), Missing: { status: 404 }, "Sends a web page": { body: "<h1>Sorry</h1>" } },
  },
  {
    label: "Group policy",
    route: "/api/group-policies/*",
    answers: { Works: {}, ...slow(3), ...error },
  },
  {
    label: "Group documents",
    route: "/api/group-documents/*",
    answers: { Work: {}, ...slow(6), ...error, "Are missing": { status: 404 } },
  },
  {
    label: "Banners",
    route: "/api/banners",
    answers: { Work: {}, ...error, "There are none": { body: [] }, "Sends a web page": { body: "<h1>Sorry</h1>" } },
  },
  {
    label: "Sending a claim",
    route: "POST /api/claims/outpatient",
    answers: { Works: {}, ...slow(30), "Breaks off its answer": { cut: true }, Fails: { status: 500 } },
  },
  {
    label: "Purchases",
    route: "/api/vorne/vendorPurchaseStatus",
    answers: {
      "Are known": {},
      ...slow(6),
      ...error,
      "Refused with a code": { status: 400, body: { retrievePurchaseStatus: { reasonCode: "CDP-1042" } } },
      "Sends a web page": { body: "<h1>Sorry</h1>" },
    },
  },
  {
    label: "Referrals",
    route: "/api/referrals",
    answers: { Work: {}, ...slow(6), ...error, "Refuse the customer": { status: 403 } },
  },
  {
    label: "Leads",
    route: "/api/leads/*",
    answers: { Arrive: {}, "Are refused": { status: 400 }, ...error, "Get no answer": { delay: 60_000 } },
  },
  {
    label: "Partner services",
    route: "/api/partner-services/*",
    answers: { Work: {}, "Refuse the customer": { status: 403 }, ...slow(12) },
  },
  {
    label: "Push inbox",
    route: "/phone/pushInbox",
    answers: { Works: {}, ...slow(3), Fails: { status: 500 } },
  },
  {
    label: "Tracker terms",
    route: `/api/customer-state/vimo/${CONSENT_KEY}`,
    action: "app/vimo-vhis/actions/policyActions/VHIS_DISCLAIMER_FETCH_REQUEST",
    answers: consentResponses,
  },
  {
    label: "Accepting terms",
    route: "POST /api/tracker/profile",
    answers: { Works: {}, "Is refused": { status: 403 }, ...slow(12) },
  },
  {
    label: "Joining with a policy",
    route: "/api/step-bonus/*",
    answers: { Works: {}, "Is refused": { status: 403 }, ...slow(12) },
  },
  {
    label: "Tracker",
    route: "/phone/tracker/*",
    answers: { Works: {}, Fails: { status: 500 }, "Never answers": { delay: 60 * 60 * 1000 } },
  },
  {
    label: "Chat",
    route: "/chat/*",
    answers: { Works: {}, ...slow(3), "Sends an error page": { status: 500, body: "<h1>Sorry</h1>" }, ...faultyPages },
  },
  {
    label: "Content",
    route: "/content/api/v2/documents/search",
    answers: { Works: {}, ...slow(3), ...error, "Has nothing": { body: { results: [] } } },
  },
  {
    label: "Health news",
    route: "/api/health-news",
    answers: { Works: {}, ...slow(3), ...error, "Has nothing": { body: { retrieveDocumentListResponse: [] } } },
  },
  {
    label: "Webinars",
    route: "/api/webinars",
    answers: {
      Work: {},
      ...slow(6),
      ...error,
      "Have no list": { status: 204 },
      "Send a web page": { body: "<h1>Sorry</h1>" },
    },
  },
];
