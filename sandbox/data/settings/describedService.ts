import { type ServiceId, serviceLabel } from "../services";
import { pageLink } from "./pageLink";

/** A service whose icon leads to a page that tells about it. */
export const describedService = (origin: string, id: ServiceId, iconKey: string) => ({
  id,
  label: serviceLabel(id),
  iconKey,
  deepLink: pageLink(origin, `services/${id}?customer=\${jovId}`, serviceLabel(id)),
});
