import { type ServiceId, serviceLabel } from "../services";
import { pageLink } from "./pageLink";

/** Returns a service whose icon opens a page that describes it. */
export const describedService = (origin: string, id: ServiceId, iconKey: string) => ({
  id,
  label: serviceLabel(id),
  iconKey,
  deepLink: pageLink(origin, `services/${id}?customer=\${jovId}`, serviceLabel(id)),
});
