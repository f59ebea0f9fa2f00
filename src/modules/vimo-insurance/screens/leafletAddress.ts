import type { Leaflet } from "@/src/shared/stepBonus/types";

/** A plan that isn't known counts as the smaller one. Nothing when there is no such leaflet. */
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
