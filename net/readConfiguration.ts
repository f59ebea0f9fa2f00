// Reads the replies of the services that say which features the app has.
import { mapValues } from "es-toolkit/object/mapValues";
import { isPlainObject } from "es-toolkit/predicate/isPlainObject";
import { getModules } from "@/framework/system/moduleConfigSelectors";
import type {
  ConsumerLogin,
  CustomerPolicy,
  CustomerProfile,
  FeatureLobs,
  PreLoginConfig,
} from "@/framework/system/types";
import { asRecords, asText, asTexts, readFields } from "./readFields";

/** Every feature goes through lists of its settings. An entry that is null says nothing, and would end the drawing. */
function withoutGaps(value: unknown): unknown {
  if (Array.isArray(value)) return value.filter((entry) => entry !== null).map(withoutGaps);
  return isPlainObject(value) ? mapValues(value, withoutGaps) : value;
}

/** Refuses what the app couldn't be built from. */
export function readConfiguration<Config extends Pick<PreLoginConfig, "moduleConfig">>(body: unknown): Config {
  const config = (isPlainObject(body) ? withoutGaps(body) : {}) as Config;
  if (!isPlainObject(config.moduleConfig?.modules) || getModules(config.moduleConfig).length === 0) {
    throw new Error("The configuration names no features in moduleConfig.modules");
  }
  return config;
}

const profile = asRecords<CustomerProfile>({
  englishName: asText,
  gender: asText,
  dateOfBirth: asText,
  email: asTexts,
  mdmId: asText,
  mobileCountryCode: asText,
  mobileNo: asTexts,
});

const policies = asRecords<CustomerPolicy>({
  policyNumber: asText,
  certificateNumber: asText,
  dependentNumber: asText,
  companyCode: asText,
  entityCode: asText,
  policyCategory: asText,
  planCode: asText,
  features: asTexts,
});

/** Nothing when there is none. */
export function readCustomer(record: unknown): ConsumerLogin | undefined {
  if (!isPlainObject(record)) return undefined;
  return readFields<ConsumerLogin>(record, {
    profile,
    policies,
    lobs: asTexts,
    features: asTexts,
    profileCMS: asTexts,
    servicingProfile: asTexts,
  });
}

const featureLobs = asRecords<Partial<FeatureLobs>>({ feature: asText, lobs: asTexts });

export const readFeatureList = (list: unknown): FeatureLobs[] | undefined =>
  featureLobs(list)?.map(({ feature = "", lobs = [] }) => ({ feature, lobs }));
