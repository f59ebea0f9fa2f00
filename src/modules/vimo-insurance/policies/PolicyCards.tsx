import { useCallback } from "react";
import { FlatList } from "react-native";
import { resolveMultiLangStringByLang } from "@/net/multiLanguage";
import { policyCardStyles } from "@/src/components/policyCardStyles";
import type { Policy } from "@/src/utils/policyLists";
import { JovText } from "@/vimo-mobile-stylesheet/app/JovText";
import type { Captions, RiderDetails } from "../types";
import { PolicyCard } from "./PolicyCard";
import { PolicyCardRider } from "./PolicyCardRider";
import type { DrawnGroup } from "./policyGroups";
import { policyTitle } from "./policyTitle";
import type { SectionRow } from "./sectionRow";

interface Props {
  group: DrawnGroup;
  row: SectionRow;
  captions?: Captions;
  riderDetails?: RiderDetails;
  language: string;
  onPress(policy: Policy): void;
}

type Item = Policy | string;

/** The customer's own policies need no caption while they are alone. */
function itemsOf({ owned, insured }: DrawnGroup, captions?: Captions): Item[] {
  if (insured.length === 0 || !captions) return [...owned, ...insured];
  return [...(owned.length > 0 ? [captions.owner] : []), ...owned, captions.insured, ...insured];
}

const keyOf = (item: Item): string =>
  typeof item === "string" ? item : `${item.policyNumber}${item.certificateNumber}${item.dependentNumber}`;

/** The cards of a group. Of many, only those near the screen are drawn. */
export function PolicyCards({ group, row, captions, riderDetails, language, onPress }: Props) {
  const renderItem = useCallback(
    ({ item }: { item: Item }) => {
      if (typeof item === "string") return <JovText style={policyCardStyles.description}>{item}</JovText>;
      return (
        <PolicyCard
          id={item.id}
          policyNumber={item.policyNumber}
          certificateNumber={item.certificateNumber}
          dependentNumber={item.dependentNumber}
          entityCode={item.entityCode}
          cardTitle={policyTitle(item, language)}
          jovGoalPolicy={row.showsSteps ? item.jovGoalPolicy : undefined}
          isLapsedPolicy={row.isLapsed}
          disabled={row.isDisabled}
          onPress={() => onPress(item)}
        >
          {riderDetails && (
            <PolicyCardRider
              policyRiders={item.policyRiders}
              riderTitle={resolveMultiLangStringByLang(riderDetails.label, language)}
              icon={riderDetails.icon}
              language={language}
            />
          )}
        </PolicyCard>
      );
    },
    [row, riderDetails, language, onPress],
  );
  return (
    <FlatList
      data={itemsOf(group, captions)}
      keyExtractor={keyOf}
      renderItem={renderItem}
      // These stay in every group, however far it is.
      initialNumToRender={5}
      maxToRenderPerBatch={5}
      windowSize={3}
    />
  );
}
