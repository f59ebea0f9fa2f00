// Which offers the customer's group in a test sees, and how.
import type { VariantConfig } from "@/src/shared/analytics/experimentTypes";
import type { PromoOffer } from "./types";

export interface Experiment {
  /** Only some builds take part in tests. */
  isOn: boolean;
  config: VariantConfig;
  /** Of the test's parameter. */
  value: string;
}

type Ids = Pick<PromoOffer, "experimentIds" | "variantIds">;

const isMeant = ({ experimentIds = [], variantIds = [] }: Ids, { config, value }: Experiment): boolean =>
  experimentIds.includes(config.remoteConfigName ?? "") && variantIds.includes(value);

export const isOffered = (offer: Ids, experiment: Experiment): boolean =>
  !experiment.isOn || !offer.experimentIds?.length || !offer.variantIds?.length || isMeant(offer, experiment);

export const hasVariantA = (offer: Ids, experiment: Experiment): boolean =>
  experiment.isOn &&
  experiment.value !== "" &&
  isMeant(offer, experiment) &&
  experiment.value === experiment.config.variantTest1?.remoteConfigValue;
