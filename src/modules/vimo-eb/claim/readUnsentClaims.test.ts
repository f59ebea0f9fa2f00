import { readUnsentClaims } from "./readUnsentClaims";

const claim = {
  id: "1",
  customer: "C",
  policy: { id: "P-1" },
  form: { receiptAmount: "7", maternity: false, files: { receipt: [{ uri: "/a.jpg", fileName: "a.jpg" }] } },
};
const none = { claims: [] };
const place = { claimId: "1", category: "receipt" };

test.each<[what: string, saved: unknown, read: unknown]>([
  ["nothing", undefined, none],
  ["a text", "claims", none],
  ["claims by policy", { claims: { "P-1": claim } }, none],
  ["a claim", { claims: [claim], photoPlace: place }, { claims: [claim], photoPlace: place }],
  ["a claim among others", { claims: [null, { ...claim, form: "7" }, claim] }, { claims: [claim] }],
  ["an answer of another kind", { claims: [{ ...claim, form: { receiptAmount: { hkd: 7 } } }] }, none],
  ["documents of another kind", { claims: [{ ...claim, form: { files: { receipt: "/a.jpg" } } }] }, none],
  ["an unknown box", { claims: [claim], photoPlace: { claimId: "1", category: "x-ray" } }, { claims: [claim] }],
])("of %s that another release has saved, what this one understands is kept", (_what, saved, read) => {
  expect(readUnsentClaims(saved)).toEqual(read);
});
