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
  ["no state", undefined, none],
  ["a text", "claims", none],
  ["claims stored by policy", { claims: { "P-1": claim } }, none],
  ["a valid claim", { claims: [claim], photoPlace: place }, { claims: [claim], photoPlace: place }],
  ["a valid claim among others", { claims: [null, { ...claim, form: "7" }, claim] }, { claims: [claim] }],
  ["an answer of the wrong type", { claims: [{ ...claim, form: { receiptAmount: { hkd: 7 } } }] }, none],
  ["documents of the wrong type", { claims: [{ ...claim, form: { files: { receipt: "/a.jpg" } } }] }, none],
  [
    "a photo for an unknown category",
    { claims: [claim], photoPlace: { claimId: "1", category: "x-ray" } },
    { claims: [claim] },
  ],
])("only valid claims are kept from the state of another release: %s", (_what, saved, read) => {
  expect(readUnsentClaims(saved)).toEqual(read);
});
