import { globalAppConfigs } from "@/framework/globalAppConfigs";

/** What would end the title, or read as another character. All others are in place in a link. */
const unsafe = /[%&#+]/g;

/** The list of policies that a service concerns. `address` is the configured one of the list. */
export const policyListLink = (address: string, id: string, label: string): string =>
  `${globalAppConfigs().urlScheme}://${address}?id=${id}&label=${label.replace(unsafe, encodeURIComponent)}`;
