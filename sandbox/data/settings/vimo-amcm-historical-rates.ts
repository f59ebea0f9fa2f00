import type { ModuleConfig } from "../configuration";
import type { Customer } from "../customers";

const label = { en: "Historical rates", zh: "分紅實現率" };

const settings = (origin: string) => ({
  planListDeepLink: {
    host: "vimo-webview",
    query: {
      url: `${origin}/web/\${language}/historical-rates?token=\${token}`,
      label,
      "headers.X-Requested-With": "${reqHeaderXRequestedWith}",
      content: { subtitle: { en: "Policies in Macau", zh: "澳門保單" }, label },
    },
  },
});

/** Only for customers with a policy in Macau, where insurers have to publish these rates. */
export function historicalRatesSettings(origin: string, { policies }: Customer): ModuleConfig["modules"] {
  const isInMacau = policies.some(({ entityCode, companyCode }) => entityCode === "LMA" || companyCode === "5");
  return isInMacau ? { "vimo-amcm-historical-rates": settings(origin) } : {};
}
