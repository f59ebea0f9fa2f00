import type { UnknownAction } from "@reduxjs/toolkit";
import { isEqual } from "es-toolkit/predicate/isEqual";
import { useEffect } from "react";
import { useSelector, useStore } from "react-redux";
import { emptyRecord } from "@/framework/empty";
import { useScreenEvents } from "@/framework/navigation/useScreenEvents";
import type { RootState } from "@/framework/state";

/** A part of the state with a service's response about one policy: the one that was requested last. */
export interface PolicyReply<Entry, Reply> {
  request(entry: Entry): UnknownAction;
  getReply(state: RootState): Reply;
  /** The policy that the response is about. */
  getEntry(state: RootState): Entry | undefined;
  getIsLoading(state: RootState): boolean;
}

/**
 * Requests data about a screen's policy when the screen opens, and again when the customer comes back from another
 * policy's screen. `reply` is empty while the state has another policy's data.
 */
export function usePolicyResponse<Entry, Reply extends object>(
  { request, getReply, getEntry, getIsLoading }: PolicyReply<Entry, Reply>,
  componentId: string,
  entry?: Entry,
) {
  const store = useStore<RootState>();
  const isOwn = (state: RootState) => isEqual(getEntry(state), entry);
  const ask = () => {
    if (entry) store.dispatch(request(entry));
  };

  // biome-ignore lint/correctness/useExhaustiveDependencies: runs once, since a screen never changes its policy
  useEffect(ask, []);
  useScreenEvents(componentId, {
    componentDidAppear() {
      if (!isOwn(store.getState())) ask();
    },
  });

  const reply = useSelector(
    (state: RootState): Partial<Reply> => (isOwn(state) ? getReply(state) : (emptyRecord as Partial<Reply>)),
  );
  const isLoading = useSelector((state: RootState) => Boolean(entry) && (getIsLoading(state) || !isOwn(state)));
  return { reply, isLoading, ask };
}
