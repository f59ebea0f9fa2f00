import { serializeError } from "./serializeError";

test.each([
  [new Error("timeout"), { message: "timeout" }],
  ["request timeout", { message: "request timeout" }],
  [undefined, { message: "undefined" }],
  [{}, { message: "Unknown failure" }],
  [
    { code: 100, message: "user has logged out..." },
    { code: 100, message: "user has logged out..." },
  ],
  [
    { status: 401, url: "https://a.b/c?token=T", headers: { authorization: "T" }, json: async () => ({ token: "T" }) },
    { status: 401, url: "https://a.b/c" },
  ],
])("%p becomes %p", (failure, expected) => {
  expect(serializeError(failure)).toEqual(expected);
});
