// The customer's policies for one feature. The lines add their sections to it; the list itself knows none of them, and
// asks each whether it has anything to show.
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
import { HelpLines } from "./HelpLines";
import { logListResult, logListStart } from "./listLog";
import { askSections, initialListState } from "./listState";
import { NoPolicies } from "./NoPolicies";
import type { OnPressPolicy } from "./PolicyListSection";
import { SectionList } from "./SectionList";
import type { PolicySectionRef } from "./sectionAnswers";
import { getFeaturePolicies, getPolicyLoading, getPolicyMapping } from "./selectors";

export interface PolicyListProps extends PolicyRequest {
  componentId: string;
  label?: string;
  /** Stands above the cards. */
  listHeader?: ReactElement;
  /** Puts others in place of the sections, such as the same ones with more properties. */
  renderPolicyCards?(sections: readonly ReactElement[]): readonly ReactElement[];
  /** What a tap on a card does, in place of opening the policy's page. */
  onPressPolicy?: OnPressPolicy;
  /** Stands in the list when the customer has no policy for it, in place of the message that covers it. */
  noPolicies?: ReactElement;
  style?: StyleProp<ViewStyle>;
}

/** The sections, and what they know. They're built once. */
function useSections(props: PolicyListProps) {
  const dispatch = useDispatch();
  const fetchPolicies = () => void dispatch(fetchPolicyRequest(props.featureId, props.services));
  const [elements, setElements] = useState<readonly ReactElement[]>();
  const [state, setState] = useState(initialListState);
  const latest = useRef(state);
  const sections = useRef(new Set<PolicySectionRef>());

  // Those of other open lists answer for theirs.
  const onRef = useCallback((section?: unknown) => {
    if (section) sections.current.add(section as PolicySectionRef);
  }, []);

  const didUpdate = useCallback(() => {
    const before = latest.current;
    const next = askSections([...sections.current], before);
    latest.current = next;
    setState(next);
    if (next.isComplete && !before.isComplete) logListResult([...sections.current]);
  }, []);

  // biome-ignore lint/correctness/useExhaustiveDependencies: the list is for the feature that it was opened for
  useEffect(() => {
    // First of all: a section that is there already would answer from the list of an earlier request.
    fetchPolicies();
    logListStart();
    setElements(policyCardRegistry.render({ ...props, onRef }, didUpdate, props.featureId) ?? []);
  }, []);

  // On a policy's page it may have been renewed. What is shown stays until the new list is there.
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

  // Headings don't answer, and there may be nothing else.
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
          // While it loads it's only covered: cards that are drawn out of sight have no height, and too many would fit.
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
