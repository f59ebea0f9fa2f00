import { globalAppConfigs } from "@/framework/globalAppConfigs";

/** Characters to escape in the title: they would end it, or be read as others. All others are allowed in a link. */
const unsafe = /[%&#+]/g;

/** Returns the link to the list of policies for a service. `address` is the list's configured address. */
export const policyListLink = (address: string, id: string, label: string): string =>
  `${globalAppConfigs().urlScheme}://${address}?id=${id}&label=${label.replace(unsafe, encodeURIComponent)}`;
