import type { ModuleToRender } from "@/framework/registries/EhubCardViewRegistry";
import type { PartnerFeature } from "@/src/modules/vimo-partners/types";

const DISABLED = "DISABLED";

/**
 * The partners' cards in the order of the customer's record, whose codes come in letters of any size. One that is
 * "disabled" shows its card locked, if the configuration lists it as such.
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
