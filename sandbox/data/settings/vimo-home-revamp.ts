/*
 * Combines the home tabs with the addresses and keys for reading and saving the customer's state.
 */
import { READ_STATE_KEY, STATE_CHANNEL, WEBINAR_DOTS_KEY } from "../customerState";
import { tabs } from "./tabs";

export function homeSettings(origin: string, isForTesters = false) {
  // Reads and writes share this address; only `getApi` adds a channel and a key, as placeholders
  // still to be filled.
  const state = `${origin}/api/customer-state`;
  return {
    ...tabs("home"),
    greetingDeepLink: { host: "vimo-customer-profile", pathname: "/home" },
    debugInSetting: isForTesters,
    customerApiUrl: `${origin}/api/customer`,
    getCustomerStateUrl: state,
    setCustomerStateUrl: state,
    channel: STATE_CHANNEL,
    custKey: READ_STATE_KEY,
    muleCustState: {
      channel: STATE_CHANNEL,
      redDotCustKey: WEBINAR_DOTS_KEY,
      getApi: `${state}/\${channel}/\${custKey}`,
      setApi: state,
    },
  };
}
