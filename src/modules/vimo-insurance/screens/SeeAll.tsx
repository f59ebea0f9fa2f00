import { useEffect, useMemo, useState } from "react";
import { View } from "react-native";
import { useSelector } from "react-redux";
import { mergeOptions } from "@/framework/navigation/navigationService";
import type { RootState } from "@/framework/state";
import { resolveMultiLangStringByState } from "@/net/multiLanguage";
import { withGaClickCtaBtn } from "@/src/shared/analytics/actions/withGaClickCtaBtn";
import { getAllFeaturesTabLabel } from "@/src/shared/policies/selectors";
import { pressServiceIcon } from "@/src/shared/services/pressServiceIcon";
import type { ServiceIcon } from "@/src/shared/services/serviceIcon";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { ServiceCardList } from "@/vimo-mobile-stylesheet/ServiceCardList";
import { getServiceGroups } from "./serviceGroups";

interface Props {
  componentId: string;
  /** The id of the group to show first. */
  defaultTab?: string;
}

const getAllLabel = (state: RootState) => resolveMultiLangStringByState(getAllFeaturesTabLabel, state);

function useGroups(componentId: string) {
  const groups = useSelector(getServiceGroups);
  // Removes the red dot at once. The customer's stored read state may take a while to change.
  const [opened, setOpened] = useState<ReadonlySet<string>>(new Set());

  return useMemo(() => {
    function press(icon: ServiceIcon): void {
      pressServiceIcon(componentId, icon);
      setOpened((before) => new Set(before).add(icon.id));
    }
    return groups.map(({ id, title, icons }) => ({
      id,
      title,
      services: icons.map((icon) => ({
        label: icon.title,
        iconKey: icon.iconKey,
        redDot: icon.isNew && !opened.has(icon.id),
        onPress: () => withGaClickCtaBtn({ gaText: icon.title, onPress: () => press(icon) }),
      })),
    }));
  }, [groups, opened, componentId]);
}

/** All of the customer's services, by group. */
export function SeeAll({ componentId, defaultTab }: Props) {
  const groups = useGroups(componentId);
  const allLabel = useSelector(getAllLabel);

  useEffect(() => mergeOptions({ componentId }, { statusBar: { visible: true, drawBehind: true } }), [componentId]);

  if (groups.length === 0) return null;
  const first = groups.find(({ id }) => id === defaultTab)?.title;
  return (
    <View style={styles.screen}>
      <ServiceCardList items={groups} allLabel={allLabel} defaultTab={first} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, paddingTop: 16, paddingHorizontal: 16 },
});
