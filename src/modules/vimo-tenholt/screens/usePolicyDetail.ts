import { isEqual } from "es-toolkit/predicate/isEqual";
import { useEffect } from "react";
import { useSelector, useStore } from "react-redux";
import { emptyRecord } from "@/framework/empty";
import { useScreenEvents } from "@/framework/navigation/useScreenEvents";
import type { RootState } from "@/framework/state";
import { fetchPolicyDetailRequest } from "../actions/policyActions";
import { getDetailedPolicy, getIsDetailLoading, getPolicyDetail } from "../selectors";
import type { PolicyDetail, PolicyEntry } from "../types";

/**
 * Fetches a policy's details when its screen opens. The state holds those of one policy, so they are fetched again when
 * another policy's screen has lain on top.
 */
export function usePolicyDetail(componentId: string, policy?: PolicyEntry) {
  const store = useStore<RootState>();
  const isOwn = (state: RootState) => isEqual(getDetailedPolicy(state), policy);
  const request = () => {
    if (policy) store.dispatch(fetchPolicyDetailRequest(policy));
  };

  // biome-ignore lint/correctness/useExhaustiveDependencies: a screen keeps its policy
  useEffect(request, []);
  useScreenEvents(componentId, {
    componentDidAppear() {
      if (!isOwn(store.getState())) request();
    },
  });

  const detail: PolicyDetail = useSelector((state: RootState) => (isOwn(state) ? getPolicyDetail(state) : emptyRecord));
  const isLoading = useSelector((state: RootState) => Boolean(policy) && (getIsDetailLoading(state) || !isOwn(state)));
  return { detail, isLoading };
}
