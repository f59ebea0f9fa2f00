// Every build setting with the value of a LOCAL build. The environment overrides them one by one.
// A value that begins with "/" is completed with the page's own origin in the browser.
const defaults = {
  APP_VERSION_ENV: "LOCAL",
  APP_VERSION_USER_AGENT_PREFIX: "DUVIR",
  URL_APP_INFO_API: "/api/app-info",
  URL_APP_SYSTEM_STATUS_API: "/api/system-status",
  STAND_IN_URL: "/phone",
  PRISMIC_API_URL: "/content/api/v2",
  APP_INSIGHT_KEY: "00000000-0000-0000-0000-000000000000",
  APP_INSIGHTS_CAPTURE_CAUGHT_ERROR: "",
  APP_INSIGHTS_DISABLE_CONSOLE_LOG: "",
  QUEUE_IT_CUSTOMER_ID: "rirod",
  QUEUE_IT_QUEUE_ID: "service",
  QUEUE_IT_CAMPAIGN_QUEUE_ID: "campaign",
  GA_APP_ID: "sandbox",
  IS_ENABLE_AB_TEST: "true",
  QUALTRICS_PROJECT_ID: "sandbox",
  QUALTRICS_BRAND_ID: "jovhk",
  GROUP_MEDICAL_HOTLINE: "25190000",
  PERSONAL_MEDICAL_HOTLINE: "28020000",
  // Hosts without scheme; several are divided by ",".
  CORPORATE_WEB_DOMAIN: "www.jov.example",
  SIGN_IN_DOMAIN: "localhost",
  DYNAMIC_LINK_DOMAIN: "go.jov.example",
  CARD_PAYMENT_DOMAINS: "pay.jov.example,secure.jov.example",
  TRUSTED_HOSTS: "www.jov.example",
  PUBLIC_WEB_URL: "/web",
  VHIS_API_URL: "/en/vhis-eselling/api/eb-submit",
  E_COMMERCE_TOKEN_API_URL: "/api/vimo/ecomm/app/token?featureName=refreshToken",
  WEB_FONT_URL: "/content/fonts.css",
};

const buildSettings = () =>
  Object.fromEntries(Object.entries(defaults).map(([name, value]) => [name, process.env[name] ?? value]));

module.exports = { buildSettings };
