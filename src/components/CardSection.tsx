// A section of the home screen: a title with a link, and cards below it. `hasCurve` adds the curved background.
import { type ReactNode, useEffect, useEffectEvent } from "react";
import { View } from "react-native";
import { CurveContainer } from "./CurveContainer";
import { LoadingCardPlaceholder } from "./LoadingCardPlaceholder";
import { LoadingHeadingPlaceholder } from "./LoadingHeadingPlaceholder";
import { SectionHeader } from "./SectionHeader";

/** The props that the home screen passes to its sections. */
export interface HomeSectionProps {
  updateHomeComponent?(section: { moduleName: string }, change: { priority: number }): void;
}

interface Props extends HomeSectionProps {
  moduleName: string;
  /** The configured priority. The section reports it to the home screen when it mounts. */
  priority: number;
  hasCurve: boolean;
  title: string;
  /** The link's label. If it's empty, there is no link. */
  more: string;
  onPressSeeMore(): void;
  /** The number of grey cards that are shown while `isEmpty` is true. */
  placeholders: number;
  isEmpty: boolean;
  children: ReactNode;
}

const onCurve = { color: "#ffffff", fontWeight: "600" } as const;
const onWhite = { color: "#333333", fontWeight: "600" } as const;

export function CardSection(props: Props) {
  const { moduleName, priority, hasCurve, title, more, onPressSeeMore, placeholders, isEmpty, children } = props;
  const reportPriority = useEffectEvent(() => props.updateHomeComponent?.({ moduleName }, { priority }));
  useEffect(() => reportPriority(), []);

  const look = hasCurve ? onCurve : onWhite;
  const content = isEmpty ? (
    <View aria-busy>
      <LoadingHeadingPlaceholder />
      {Array.from({ length: placeholders }, (_, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the placeholders are all the same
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
