import { SIGN_OUT } from "@/framework/actionTypes";
import type { TermsState } from "@/src/shared/identity/types";
import * as terms from "../actions/termsActions";
import { CustomerInitialState, termsReducer } from "./termsReducer";

const entry = (custValue?: string) => terms.getCustomerStateSuccess([{ custKey: "k", custValue }]);

test.each<[actions: { type: string }[], tncStatus: boolean | null]>([
  [[terms.getCustomerStateSuccess([])], null],
  [[entry("")], false],
  [[entry("{}")], true],
  [[entry("{}"), terms.getCustomerStateSuccess([])], true],
  [[entry(""), terms.setCustomerStateSuccess({ status: "saved" })], true],
  [[entry("{}"), { type: SIGN_OUT }], true],
])("the terms status is right after %j", (actions, tncStatus) => {
  expect(actions.reduce<TermsState>(termsReducer, CustomerInitialState)).toEqual({ tncStatus });
});
