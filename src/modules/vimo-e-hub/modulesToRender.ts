import type { ModuleToRender } from "@/framework/registries/EhubCardViewRegistry";
import type { PartnerFeature } from "@/src/modules/vimo-partners/types";

const DISABLED = "DISABLED";

/**
 * Returns the partners' cards in the order of the customer's record, whose codes may be in upper or lower case. Leaves
 * out codes that the configuration doesn't list. Codes that contain "disabled" become locked cards.
 */
export function modulesToRender(
  codes: readonly string[],
  features: readonly PartnerFeature[],
  mapping: Readonly<Record<string, string>> = {},
): ModuleToRender[] {
  const visible = new Map(features.flatMap(({ id, visible }) => (id ? [[id.toUpperCase(), visible === true]] : [])));
  return codes.flatMap((code) => {
    const name = code.toUpperCase();
    const key = name.replace(DISABLED, "").toLowerCase();
    const modulesName = Object.hasOwn(mapping, key) ? mapping[key] : undefined;
    return visible.get(name) && modulesName ? [{ modulesName, isLocked: name.includes(DISABLED) }] : [];
  });
}
