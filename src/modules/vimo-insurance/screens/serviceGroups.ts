// Groups all services that the customer may use, as the configuration says.
import { createSelector } from "@reduxjs/toolkit";
import { resolveMultiLangStringByLang } from "@/net/multiLanguage";
import { getSections } from "@/src/modules/vimo-partners/selectors";
import { getFeatures } from "@/src/shared/policies/selectors";
import type { InsuranceFeature } from "@/src/shared/policies/types";
import {
  filterOwned,
  getServiceIconContext,
  type ServiceIcon,
  type ServiceIconContext,
  serviceIcon,
} from "@/src/shared/services/serviceIcon";

interface IconGroup {
  id: string;
  title: string;
  icons: readonly ServiceIcon[];
}

/**
 * Groups the services that the customer may see. Leaves out services without a group. If services describe the same
 * group differently, the title and position come from the first service that doesn't hide the group.
 */
export function groupServices(features: readonly InsuranceFeature[], around: ServiceIconContext): IconGroup[] {
  const services = filterOwned(features, around.owned).filter(
    ({ visible, isHidden }) => visible !== false && !isHidden,
  );
  const groups = new Map<string, IconGroup & { order: number }>();
  for (const { featureGroup: { id, label, order = 0, isHidden } = {} } of services) {
    if (!id || isHidden || groups.has(id)) continue;
    const members = services.filter(({ featureGroup }) => featureGroup?.id === id);
    const title = resolveMultiLangStringByLang(label, around.language) || "DEFAULT";
    groups.set(id, { id, title, order, icons: members.map((member) => serviceIcon(member, around)) });
  }
  return [...groups.values()].sort((one, other) => one.order - other.order);
}

export const getServiceGroups = createSelector(
  [getFeatures, getSections, getServiceIconContext],
  (features, [partners], around) => groupServices([...features, ...(partners?.features ?? [])], around),
);
