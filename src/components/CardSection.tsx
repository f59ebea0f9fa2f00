// A section of cards that a feature puts onto the home screen: its title with a link, on the swept ground or without.
import { type ReactNode, useEffect, useEffectEvent } from "react";
import { View } from "react-native";
import { CurveContainer } from "./CurveContainer";
import { LoadingCardPlaceholder } from "./LoadingCardPlaceholder";
import { LoadingHeadingPlaceholder } from "./LoadingHeadingPlaceholder";
import { SectionHeader } from "./SectionHeader";

/** What the home screen hands to its sections. */
export interface HomeSectionProps {
  updateHomeComponent?(section: { moduleName: string }, change: { priority: number }): void;
}

interface Props extends HomeSectionProps {
  moduleName: string;
  /** As it's configured. The section takes it once it shows. */
  priority: number;
  hasCurve: boolean;
  title: string;
  /** The link's label. Without it there is no link. */
  more: string;
  onPressSeeMore(): void;
  /** How many gray cards stand there until the others come. */
  placeholders: number;
  isEmpty: boolean;
  children: ReactNode;
}

const onCurve = { color: "#ffffff", fontWeight: "600" } as const;
const onWhite = { color: "#333333", fontWeight: "600" } as const;

export function CardSection(props: Props) {
  const { moduleName, priority, hasCurve, title, more, onPressSeeMore, placeholders, isEmpty, children } = props;
  const takePlace = useEffectEvent(() => props.updateHomeComponent?.({ moduleName }, { priority }));
  useEffect(() => takePlace(), []);

  const look = hasCurve ? onCurve : onWhite;
  const content = isEmpty ? (
    <View aria-busy>
      <LoadingHeadingPlaceholder />
      {Array.from({ length: placeholders }, (_, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: they are all alike
        <LoadingCardPlaceholder key={index} />
      ))}
    </View>
  ) : (
    <>
      <SectionHeader
        title={title}
        titleStyle={[{ ...look, fontSize: 20, bodyWidth: "250px" }]}
        more={more}
        moreStyle={[look, { fontSize: 14 }]}
        onPressMore={onPressSeeMore}
      />
      {children}
    </>
  );
  return hasCurve ? <CurveContainer>{content}</CurveContainer> : <View style={{ paddingTop: 24 }}>{content}</View>;
}
