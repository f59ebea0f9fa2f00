// Reads the insurer's banners for a customer's policies, and selects those for one page.
type Fields = Readonly<Record<string, unknown>>;

/** A banner's content, as the service sent it, and the link that it opens. */
export type BannerItem = Fields & {
  /** The customer's profile, by which the service chose the banner. */
  userProfile: string;
  /** Without its scheme. */
  deeplink: string;
};

/** The banners, and the policy that they are for. */
interface FilteredBanners {
  data: readonly BannerItem[];
  userProfile?: string;
  policyNumber?: string;
  certificateNumber?: string;
  dependentNumber?: string;
  entityCode?: string;
}

const text = (value: unknown): string => String(value ?? "");
const record = (value: unknown): Fields => Object(value) as Fields;

function list(value: unknown, name: string): readonly Fields[] {
  if (!Array.isArray(value)) throw new Error(`The response has no list of ${name}`);
  return value.map(record);
}

const isFilledList = (value: unknown): boolean => Array.isArray(value) && value.length > 0;

function routingLink(content: Fields, policy: Omit<FilteredBanners, "data">): string {
  const query = {
    landingUrl: content.landingUrl,
    policyNumber: policy.policyNumber,
    certificateNumber: policy.certificateNumber,
    dependentNumber: policy.dependentNumber,
    entityCode: policy.entityCode,
    promoCode: content.promoCode,
    dob: "",
    gender: "",
    habbit: "",
    label: content.headerTitle,
    featureId: content.featureId,
    productType: content.productType,
  };
  const pairs = Object.entries(query).map(([key, value]) => `${key}=${encodeURIComponent(text(value))}`);
  return `vimo-banner-routing?${pairs.join("&")}`;
}

/**
 * Returns the banners of the first policy that has any. With `featureId`, only this feature's banners count. With
 * `policyNumber`, only this policy is searched. Returns no banners if the response is an array. Throws if it has any
 * other unexpected structure.
 */
export function filterBanner(
  reply: unknown,
  featureId?: string,
  policyNumber?: string,
  listKey = "banners",
): FilteredBanners {
  if (Array.isArray(reply)) return { data: [] };
  const policies = list(record(record(reply).retrieveBannerResponse).policies, "policies");
  let found: Omit<FilteredBanners, "data"> = {
    userProfile: "",
    policyNumber: "",
    certificateNumber: "",
    dependentNumber: "",
    entityCode: "",
  };
  for (const policy of policies) {
    if (policyNumber && text(policy.policyNumber) !== policyNumber) continue;
    const entries = list(record(policy[listKey])[listKey], "banners");
    const items = entries.find((entry) => isFilledList(entry.items))?.items;
    if (!items) continue;
    const userProfile = text(entries.find(({ profile }) => profile)?.profile);
    found = {
      userProfile,
      policyNumber: text(policy.policyNumber),
      certificateNumber: text(policy.certificateNumber),
      dependentNumber: text(policy.dependentNumber),
      entityCode: text(policy.entityCode),
    };
    const data = list(items, "items")
      .map(({ content }) => record(content))
      .filter((content) => !featureId || text(content.featureId) === featureId)
      .map((content) => ({ ...content, userProfile, deeplink: routingLink(content, found) }));
    if (data.length > 0) return { ...found, data };
  }
  return { ...found, data: [] };
}
