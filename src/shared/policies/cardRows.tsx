import type { ReactElement } from "react";
import { resolveMultiLangStringByLang } from "@/net/multiLanguage";
import { JovText } from "@/vimo-mobile-stylesheet/app/JovText";
import { PolicyCard } from "./PolicyCard";
import { PolicyCardRider } from "./PolicyCardRider";
import { PolicySection } from "./PolicySection";
import { policyCardStyles } from "./policyCardStyles";
import type { ShownGroup } from "./policyGroups";
import { policyTitle } from "./policyTitle";
import type { Policy } from "./policyTypes";
import type { SectionOptions } from "./sectionOptions";
import type { Captions, RiderDetails } from "./types";

interface CardProps {
  row: SectionOptions;
  riderDetails?: RiderDetails;
  language: string;
  onPress(policy: Policy): void;
}

function Card({ policy, row, riderDetails, language, onPress }: CardProps & { policy: Policy }) {
  return (
    <PolicyCard
      id={policy.id}
      policyNumber={policy.policyNumber}
      certificateNumber={policy.certificateNumber}
      dependentNumber={policy.dependentNumber}
      entityCode={policy.entityCode}
      cardTitle={policyTitle(policy, language)}
      jovGoalPolicy={row.showsSteps ? policy.jovGoalPolicy : undefined}
      isLapsedPolicy={row.isLapsed}
      disabled={row.isDisabled}
      onPress={() => onPress(policy)}
    >
      {riderDetails && (
        <PolicyCardRider
          policyRiders={policy.policyRiders}
          riderTitle={resolveMultiLangStringByLang(riderDetails.label, language)}
          icon={riderDetails.icon}
          language={language}
        />
      )}
    </PolicyCard>
  );
}

/**
 * Returns a group's title, captions and cards, each as a row of its own. So the list only renders those near the
 * screen.
 */
export function cardRows(group: ShownGroup, cardProps: CardProps, captions?: Captions): ReactElement[] {
  const { key, title, policies, owned, insured } = group;
  const caption = (kind: keyof Captions) => (
    <JovText key={`${key}/${kind}`} style={policyCardStyles.description}>
      {captions?.[kind]}
    </JovText>
  );
  // Both lists can have the same number at the same position, so the key includes `kind`.
  const cards = (kind: keyof Captions, list: readonly Policy[]) =>
    list.map((policy, index) => {
      const { policyNumber, certificateNumber, dependentNumber } = policy;
      const number = `${policyNumber}${certificateNumber}${dependentNumber}`;
      // biome-ignore lint/suspicious/noArrayIndexKey: a reply can hold a policy twice
      return <Card key={`${key}/${kind}/${number}/${index}`} policy={policy} {...cardProps} />;
    });
  // If the customer owns all policies of the group, it needs no captions.
  const hasCaptions = captions && insured.length > 0;
  return [
    <PolicySection key={key} cards={policies} title={resolveMultiLangStringByLang(title, cardProps.language)} />,
    ...(hasCaptions && owned.length > 0 ? [caption("owner")] : []),
    ...cards("owner", owned),
    ...(hasCaptions ? [caption("insured")] : []),
    ...cards("insured", insured),
  ];
}
