import { asRecords, asText, asTextPerLanguage, readFields, replyPart } from "./readFields";

let told: jest.SpyInstance;
beforeEach(() => {
  told = jest.spyOn(console, "warn").mockImplementation();
});
afterEach(() => told.mockRestore());

const readPolicies = asRecords({ policyNumber: asText, policyName: asTextPerLanguage });

test.each<[what: string, read: () => unknown, warning: RegExp]>([
  [
    "names of another style",
    () => readPolicies([{ policy_number: "1" }]),
    /none of policyNumber,policyName, but such as policy_number/,
  ],
  ["a value of another kind", () => readPolicies([{ policyName: 7n }]), /"policyName" .* bigint/],
  ["an envelope more", () => replyPart({ data: { documents: [] } }, "documents"), /no documents, but data$/],
  ["no record", () => replyPart("<html>", "articles"), /no articles, but nothing/],
])("whoever connects a service that answers with %s reads it on the console", (_what, read, warning) => {
  read();
  expect(told.mock.calls).toEqual([[expect.stringMatching(warning)]]);
});

test("answers that lack something are no mistake", () => {
  expect(readPolicies([{ policyNumber: 7, policyName: null }, {}])).toEqual([{ policyNumber: "7" }, {}]);
  expect(replyPart({ documents: null }, "documents")).toBeNull();
  expect(readFields({}, { name: asText })).toEqual({});
  expect(told).not.toHaveBeenCalled();
});
