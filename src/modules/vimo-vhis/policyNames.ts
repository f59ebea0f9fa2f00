import { createSelector } from "@reduxjs/toolkit";
import { emptyList } from "@/framework/empty";
import { getLanguage } from "@/framework/system/getLanguage";
import { resolveMultiLangStringByLang } from "@/net/multiLanguage";
import { getPolicyListMap } from "@/src/shared/policies/life/selectors";
import { findList } from "@/src/shared/policies/lineSelectors";
import { getPolicyListMapKey } from "@/src/shared/policies/policyKeys";

const listKey = getPolicyListMapKey("mypolicy");

/** Returns the names of the customer's life policies, by policy number. Empty until the policies have loaded. */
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
