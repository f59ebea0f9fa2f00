// Lists which companies' policies each service can be used with.
import type { Policy } from "./policy";
import type { ServiceId } from "./services";

type Line = Policy["entityCode"];

const all: readonly Line[] = ["DOD", "G4HK", "LHK", "LMA", "GHK"];

const featureLines: Partial<Record<ServiceId | "wellnessplans", readonly Line[]>> = {
  mypolicy: all,
  claimsubmit: all,
  mycards: ["DOD", "G4HK"],
  viewleaflet: ["LHK", "LMA"],
  wellnessplans: ["LHK", "LMA"],
  policyrenewal: ["GHK"],
};

export const featureList = Object.entries(featureLines).map(([feature, lobs]) => ({ feature, lobs }));

/** Returns the companies whose policies the service can be used with: all of them if the service isn't listed. */
export const linesOf = (feature: string): readonly Line[] =>
  featureList.find((entry) => entry.feature === feature)?.lobs ?? all;
