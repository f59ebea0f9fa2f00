import { createSelector } from "@reduxjs/toolkit";
import { emptyList } from "@/framework/empty";
import { getLanguage } from "@/framework/system/getLanguage";
import { resolveMultiLangStringByLang } from "@/net/multiLanguage";
import { getPolicyListMap } from "@/src/shared/policies/life/selectors";
import { findList } from "@/src/shared/policies/lineSelectors";
import { getPolicyListMapKey } from "@/src/shared/policies/policyKeys";

const listKey = getPolicyListMapKey("mypolicy");

/** What the customer's life policies are called, by number. Empty until their list is there. */
export const getPolicyNames = createSelector(
  [(state) => findList(getPolicyListMap(state), listKey) ?? emptyList, getLanguage],
  (policies, language): ReadonlyMap<string | undefined, string> =>
    new Map(
      policies.map(({ policyNumber, policyName }) => [
        policyNumber,
        resolveMultiLangStringByLang(policyName, language),
      ]),
    ),
);
