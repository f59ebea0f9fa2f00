// All build settings with their default values. Environment variables override them. Values that begin with "/" are
// relative addresses: the browser adds the page's own origin, and test builds for phones add `SANDBOX`.
const release = {
  APP_VERSION_ENV: "PROD",
  APP_VERSION_USER_AGENT_PREFIX: "DUVIR",
  URL_APP_INFO_API: "/api/app-info",
  URL_APP_SYSTEM_STATUS_API: "/api/system-status",
  STAND_IN_URL: "",
  PRISMIC_API_URL: "/content/api/v2",
  APP_INSIGHT_KEY: "",
  APP_INSIGHTS_CAPTURE_CAUGHT_ERROR: "",
  APP_INSIGHTS_DISABLE_CONSOLE_LOG: "",
  QUEUE_IT_CUSTOMER_ID: "rirod",
  QUEUE_IT_QUEUE_ID: "service",
  QUEUE_IT_CAMPAIGN_QUEUE_ID: "campaign",
  GA_APP_ID: "sandbox",
  IS_ENABLE_AB_TEST: "true",
  QUALTRICS_PROJECT_ID: "sandbox",
  QUALTRICS_BRAND_ID: "jovhk",
  GROUP_MEDICAL_HOTLINE: "",
  PERSONAL_MEDICAL_HOTLINE: "",
  // Hosts without a scheme. `CARD_PAYMENT_DOMAINS` and `TRUSTED_HOSTS` may name several, separated by ",".
  CORPORATE_WEB_DOMAIN: "www.jov.example",
  SIGN_IN_DOMAIN: "localhost",
  DYNAMIC_LINK_DOMAIN: "go.jov.example",
  CARD_PAYMENT_DOMAINS: "pay.jov.example,secure.jov.example",
  TRUSTED_HOSTS: "www.jov.example",
  PUBLIC_WEB_URL: "/web",
  VHIS_API_URL: "/en/vhis-eselling/api/eb-submit",
  E_COMMERCE_TOKEN_API_URL: "/api/vimo/ecomm/app/token?featureName=refreshToken",
  // A page in the partner's app for video consultations.
  COUPON_WALLET_URL: "vava://coupon-wallet",
  WEB_FONT_URL: "/content/fonts.css",
  // The folder of the pictures for the sample offers that testers can try.
  OFFER_PICTURES_URL: "/content/pictures",
};

// For development and tests. A local server replaces those of the vendors.
const local = {
  APP_VERSION_ENV: "LOCAL",
  STAND_IN_URL: "/phone",
  APP_INSIGHT_KEY: "00000000-0000-0000-0000-000000000000",
  GROUP_MEDICAL_HOTLINE: "25190010",
  PERSONAL_MEDICAL_HOTLINE: "25190077",
};

function buildSettings(environment = process.env) {
  const { SAMPLES, SANDBOX, NODE_ENV } = environment;
  if (SANDBOX && !/^https?:\/\//.test(SANDBOX)) throw new Error(`SANDBOX=${SANDBOX} has to begin with "http://"`);
  const isTried = Boolean(SAMPLES || SANDBOX) || NODE_ENV === "test";
  const complete = (value) => (SANDBOX && value.startsWith("/") ? new URL(value, SANDBOX).href : value);
  const usual = { ...release, ...(isTried && local) };
  return Object.fromEntries(Object.entries(usual).map(([name, value]) => [name, complete(environment[name] ?? value)]));
}

module.exports = { buildSettings };
