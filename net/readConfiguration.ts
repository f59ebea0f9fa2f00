// Reads the configurations, which name the app's features, and the customer's record.
import { mapValues } from "es-toolkit/object/mapValues";
import { isPlainObject } from "es-toolkit/predicate/isPlainObject";
import type { FeatureConfig } from "@/framework/state";
import { getModules } from "@/framework/system/moduleConfigSelectors";
import type {
  ConsumerLogin,
  CustomerPolicy,
  CustomerProfile,
  FeatureLobs,
  ModuleConfig,
  PreLoginConfig,
} from "@/framework/system/types";
import { asRecords, asSettings, asText, asTextPerLanguage, asTexts, readFields } from "./readFields";

/** Removes null from all lists. Features loop over them, and a null would break the screen. */
function removeNulls(value: unknown): unknown {
  if (Array.isArray(value)) return value.filter((entry) => entry !== null).map(removeNulls);
  return isPlainObject(value) ? mapValues(value, removeNulls) : value;
}

/** The services or pages that a feature offers. */
const offers = asRecords({ id: asText, label: asTextPerLanguage, iconKey: asText, groupIds: asTexts });

/**
 * The settings that have the same name and type in all features. The app builds its tabs and lists of services from
 * them.
 */
const featureSettings = asSettings<FeatureConfig>({
  ui: asSettings({
    bottomTab: asSettings({ screens: asTexts, home: asSettings({ screens: asTexts }) }),
    featureList: offers,
  }),
  features: offers,
  sections: asRecords({ features: offers }),
});

type Features = NonNullable<ModuleConfig["modules"]>;

/** Features whose settings aren't a record are loaded without settings. */
const readFeatures = (modules: unknown) =>
  isPlainObject(modules) ? asSettings<Features>(mapValues(modules, () => featureSettings))(modules) : undefined;

const readModuleConfig = asSettings<ModuleConfig>({
  version: asText,
  entryPoint: asSettings({ module: asText, screen: asText }),
  modules: readFeatures,
});

/** Throws if the configuration names no features, since the app couldn't start with it. */
export function readConfiguration<Config extends Pick<PreLoginConfig, "moduleConfig">>(body: unknown): Config {
  const config = (isPlainObject(body) ? removeNulls(body) : {}) as Config;
  const moduleConfig = readModuleConfig(config.moduleConfig);
  if (getModules(moduleConfig).length === 0) {
    throw new Error("The configuration names no features in moduleConfig.modules");
  }
  return { ...config, moduleConfig };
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

/** Reads the customer's record. Returns undefined if it isn't an object. */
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
