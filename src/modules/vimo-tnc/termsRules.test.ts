import { emptyRecord } from "@/framework/empty";
import type { RootState } from "@/framework/state";
import { getIsActionRequired, isAccepted, recordToEdit, toggleTerm } from "./termsRules";
import type { Term, TncRecord } from "./types";

const terms: Term[] = [{ id: "use" }, { id: "news", optional: true, defaultValue: "Y" }];

const stateOf = (tncKey: string, tncState: TncRecord, configured: readonly Term[]) =>
  ({
    "vimo-tnc": { config: { custKey: "v2", terms: configured } },
    persistedReducer: { "vimo-tnc": { tncKey, tncState } },
  }) as RootState;

test.each<[what: string, isRequired: boolean, tncKey: string, record: TncRecord, configured?: Term[]]>([
  ["all required terms accepted", false, "v2", { use: "Y" }],
  ["a required term refused", true, "v2", { use: "N", news: "Y" }],
  ["a required term never seen", true, "v2", { news: "Y" }],
  ["the terms of another key accepted", true, "v1", { use: "Y" }],
  ["only optional terms", false, "v2", {}, [{ id: "news", optional: true }]],
  ["no terms", false, "v2", {}, []],
  ["a term named like a property of every object", true, "v2", emptyRecord, [{ id: "constructor" }]],
])("with %s, the app must ask for the terms: %s", (_what, isRequired, tncKey, record, configured = terms) => {
  expect(getIsActionRequired(stateOf(tncKey, record, configured))).toBe(isRequired);
});

test("the checkboxes start with the stored answers, drop everything else, and never accept PIPL", () => {
  const first = recordToEdit(terms, { use: "N", DM: "Y", PIPL: "Y" });
  expect(first).toEqual({ use: "N", news: "Y" });
  const accepted = toggleTerm(first, "use");
  expect(accepted).toEqual({ use: "Y", news: "Y", PIPL: "N" });
  expect(isAccepted(terms, toggleTerm(accepted, "news"))).toBe(true);
  expect(isAccepted(terms, toggleTerm(accepted, "use"))).toBe(false);
  expect(toggleTerm(accepted, "PIPL").PIPL).toBe("N");
});
