// Claims for visits to the doctor: the options of the app's form, and the claims that customers have sent.
import type { Context, Hono } from "hono";
import { type Env, perBrowser } from "../browsers";
import { findGroupPolicy } from "../customerPolicies";
import { consultationTypes, maxClaimAmount } from "../data/claims";
import type { Policy } from "../data/policy";
import { inDays } from "../days";
import { getRequestingCustomerId, requireToken } from "../tokens";

export interface Claim {
  customer: string;
  policy?: Policy;
  /** The time of arrival, in ms since 1970. */
  time: number;
  /** Stays the same if the app sends a claim again because it got no reply. */
  messageId?: string;
  metadata: Record<string, unknown>;
  images: readonly File[];
}

/** The claims that were sent, oldest first. */
export const claims = perBrowser((): Claim[] => []);

const policyOf = (c: Context<Env>) => findGroupPolicy(c, c.req.query("policyNumber"), c.req.query("certificateNumber"));

/** Resolves with undefined if the form can't be read. */
async function readClaim(c: Context<Env>): Promise<Claim | undefined> {
  try {
    const form = await c.req.formData();
    const images = form.getAll("claimImage").filter((part) => typeof part !== "string");
    const metadata = JSON.parse(String(form.get("claimMetadata")));
    const policy = findGroupPolicy(c, metadata.policyNumber, metadata.certificateNumber);
    const messageId = c.req.header("x-jovhk-msgid");
    return { customer: getRequestingCustomerId(c), policy, time: Date.now(), messageId, metadata, images };
  } catch {
    return undefined;
  }
}

export function claimsRoutes(app: Hono<Env>): void {
  app.get("/api/claims/outpatient/dependents", requireToken, (c) => {
    const policy = policyOf(c);
    if (!policy) return c.json({ retrieveDependentList: { policy: [] } });
    const { policyNumber, certificateNumber, insured = [] } = policy;
    const dependent = insured.map(({ dependentNumber, englishName, from = -700, to = 365 }) => ({
      id: `${certificateNumber}${dependentNumber}`,
      number: dependentNumber,
      englishName,
      memberStartDate: inDays(from),
      memberEndDate: inDays(to),
    }));
    return c.json({
      retrieveDependentList: { policy: [{ policyNumber, certificateNumber, systemDate: inDays(0), dependent }] },
    });
  });

  app.get("/api/claims/outpatient/types", requireToken, (c) =>
    c.json({
      maxClaimAmount: maxClaimAmount(policyOf(c)?.companyCode),
      consultationType: consultationTypes.map(({ diagnoses: _diagnoses, ...type }) => type),
    }),
  );

  app.get("/api/claims/outpatient/types/:id/diagnoses", requireToken, (c) =>
    c.json(consultationTypes.find(({ id }) => id === c.req.param("id"))?.diagnoses ?? []),
  );

  app.post("/api/claims/outpatient", requireToken, async (c) => {
    const claim = await readClaim(c);
    if (!claim) return c.json({ error: "The claim can't be read" }, 400);
    const known = claims(c.var.browser);
    if (!known.some(({ messageId }) => messageId && messageId === claim.messageId)) known.push(claim);
    return c.json({ received: claim.images.length });
  });
}
