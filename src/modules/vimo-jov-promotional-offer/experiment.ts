// Decides which offers the customer's group in an A/B test sees, and how they look.
import type { VariantConfig } from "@/src/shared/analytics/experimentTypes";
import type { PromoOffer } from "./types";

export interface Experiment {
  /** False in builds without A/B tests. */
  isOn: boolean;
  config: VariantConfig;
  /** The value of the test's parameter, which names the customer's group. */
  value: string;
}

type Ids = Pick<PromoOffer, "experimentIds" | "variantIds">;

const isInGroup = ({ experimentIds = [], variantIds = [] }: Ids, { config, value }: Experiment): boolean =>
  experimentIds.includes(config.remoteConfigName ?? "") && variantIds.includes(value);

export const isOffered = (offer: Ids, experiment: Experiment): boolean =>
  !experiment.isOn || !offer.experimentIds?.length || !offer.variantIds?.length || isInGroup(offer, experiment);

export const hasVariantA = (offer: Ids, experiment: Experiment): boolean =>
  experiment.isOn &&
  experiment.value !== "" &&
  isInGroup(offer, experiment) &&
  experiment.value === experiment.config.variantTest1?.remoteConfigValue;
