// The customer's policies for one feature. Each line adds its own sections through `policyCardRegistry`. The list
// doesn't know the lines: it asks every section if it has anything to show.
import { type ReactElement, useCallback, useEffect, useRef, useState } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { useDispatch, useSelector } from "react-redux";
import { emptyList } from "@/framework/empty";
import { useScreenEvents } from "@/framework/navigation/useScreenEvents";
import { policyCardRegistry } from "@/framework/registries";
import type { RootState } from "@/framework/state";
import { LoadingView } from "@/src/components/LoadingView";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { fetchPolicyRequest, type PolicyRequest } from "./actions/policyActions";
import type { PolicySectionRef } from "./getSectionState";
import { HelpLines } from "./HelpLines";
import { logListResult, logListStart } from "./listLog";
import { combineSectionStates, initialListState } from "./listState";
import { NoPolicies } from "./NoPolicies";
import type { OnPressPolicy } from "./PolicyListSection";
import { SectionList } from "./SectionList";
import { getFeaturePolicies, getPolicyLoading, getPolicyMapping } from "./selectors";

export interface PolicyListProps extends PolicyRequest {
  componentId: string;
  label?: string;
  /** Shown above the cards. */
  listHeader?: ReactElement;
  /** Replaces the sections, for example by the same ones with more props. */
  renderPolicyCards?(sections: readonly ReactElement[]): readonly ReactElement[];
  /**
   * Called when the customer presses a card, if the card's section supports this. Otherwise the card's own link opens.
   */
  onPressPolicy?: OnPressPolicy;
  /** Shown in the list if the customer has no policy for it, instead of the message that covers the list. */
  noPolicies?: ReactElement;
  style?: StyleProp<ViewStyle>;
}

/** Creates the sections once, and combines what they report about their policies. */
function useSections(props: PolicyListProps) {
  const dispatch = useDispatch();
  const fetchPolicies = () => void dispatch(fetchPolicyRequest(props.featureId, props.services));
  const [elements, setElements] = useState<readonly ReactElement[]>();
  const [state, setState] = useState(initialListState);
  const latest = useRef(state);
  const sections = useRef(new Set<PolicySectionRef>());

  // Each list has its own sections. Several lists can be open.
  const onRef = useCallback((section?: unknown) => {
    if (section) sections.current.add(section as PolicySectionRef);
  }, []);

  const didUpdate = useCallback(() => {
    const before = latest.current;
    const next = combineSectionStates([...sections.current], before);
    latest.current = next;
    setState(next);
    if (next.isComplete && !before.isComplete) logListResult([...sections.current]);
  }, []);

  // biome-ignore lint/correctness/useExhaustiveDependencies: runs once, since a list never changes its feature
  useEffect(() => {
    // Must come first: it clears the policies of an earlier request, which the sections would report otherwise.
    fetchPolicies();
    logListStart();
    setElements(policyCardRegistry.render({ ...props, onRef }, didUpdate, props.featureId) ?? []);
  }, []);

  // The customer may have renewed a policy on its page. The old cards stay until the new list has loaded.
  const isCovered = useRef(false);
  useScreenEvents(props.componentId, {
    componentDidDisappear() {
      isCovered.current = true;
    },
    componentDidAppear() {
      if (isCovered.current) dispatch(fetchPolicyRequest(props.featureId, props.services));
      isCovered.current = false;
    },
  });

  // Headings never call `didUpdate`, and the list may contain nothing else.
  useEffect(() => {
    if (elements) didUpdate();
  }, [elements, didUpdate]);

  return { elements: elements ?? emptyList, state, fetchPolicies };
}

export function PolicyList(props: PolicyListProps) {
  const { featureId, listHeader, renderPolicyCards, noPolicies, style } = props;
  const { elements, state, fetchPolicies } = useSections(props);
  const isError = useSelector((root: RootState) => getFeaturePolicies(getPolicyMapping(root), featureId).isError);
  const isOpening = useSelector(getPolicyLoading);

  const isLoading = !state.hasPolicy && !state.noPolicyFound;
  const isEmpty = !isLoading && !state.hasPolicy;
  const hasFailed = isEmpty && (isError || state.hasFailed);
  const isCovered = hasFailed || (isEmpty && !noPolicies);
  const sections = renderPolicyCards ? renderPolicyCards(elements) : elements;
  return (
    <View style={styles.screen}>
      {(isLoading || isOpening) && <LoadingView />}
      {isCovered && <NoPolicies onReload={hasFailed ? fetchPolicies : undefined} />}
      {sections.length > 0 && (
        <SectionList
          sections={sections}
          windowSize={5}
          ListHeaderComponent={listHeader}
          ListFooterComponent={
            <>
              {isEmpty && noPolicies}
              <HelpLines featureId={featureId} />
            </>
          }
          // While the list loads it's covered, not hidden. Hidden cards have no height, so the list would render too
          // many of them.
          style={[styles.list, style, isCovered && styles.hidden]}
          aria-hidden={isLoading}
          contentContainerStyle={styles.content}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: "$white" },
  list: { flex: 1 },
  hidden: { display: "none" },
  content: { paddingHorizontal: 16 },
});
