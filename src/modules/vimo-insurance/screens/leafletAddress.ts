import type { Leaflet } from "@/src/shared/stepBonus/types";

/**
 * Returns the address of a policy's leaflet, or undefined if it has none. If the plan isn't known, returns the leaflet
 * of the smaller plan.
 */
export function leafletAddress(
  leaflets: Readonly<Record<string, Leaflet>>,
  language: string,
  entityCode = "",
  plan?: "CORVEL" | "TRELLAN",
): string | undefined {
  const company = entityCode.toUpperCase();
  const key = plan === "CORVEL" ? `CORVEL_${company}` : company;
  return Object.hasOwn(leaflets, key) ? leaflets[key]?.[language] : undefined;
}
