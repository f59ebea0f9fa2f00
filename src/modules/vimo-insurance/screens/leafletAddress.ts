import type { Leaflet } from "@/src/shared/stepBonus/types";

/** Returns undefined if there is no such leaflet. If the plan isn't known, returns the leaflet of the smaller plan. */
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
