import { asRecords, asText, asTextPerLanguage, readFields, replyPart } from "./readFields";

let warn: jest.SpyInstance;
beforeEach(() => {
  warn = jest.spyOn(console, "warn").mockImplementation();
});
afterEach(() => warn.mockRestore());

const readPolicies = asRecords({ policyNumber: asText, policyName: asTextPerLanguage });

test.each<[what: string, read: () => unknown, warning: RegExp]>([
  [
    "field names in another style",
    () => readPolicies([{ policy_number: "1" }]),
    /none of the fields policyNumber, policyName\. It has policy_number/,
  ],
  ["a value of the wrong type", () => readPolicies([{ policyName: 7n }]), /"policyName" .* bigint/],
  ["an extra level", () => replyPart({ data: { documents: [] } }, "documents"), /no "documents"\. It has data$/],
  ["no record", () => replyPart("<html>", "articles"), /no "articles"\. It has no fields/],
])("the console warns developers of a response with %s", (_what, read, warning) => {
  read();
  expect(warn.mock.calls).toEqual([[expect.stringMatching(warning)]]);
});

test("missing values cause no warning", () => {
  expect(readPolicies([{ policyNumber: 7, policyName: null }, {}])).toEqual([{ policyNumber: "7" }, {}]);
  expect(replyPart({ documents: null }, "documents")).toBeNull();
  expect(readFields({}, { name: asText })).toEqual({});
  expect(warn).not.toHaveBeenCalled();
});
