// Shared by all blocks of a details page: the source of their texts, and how they report presses and open links.
import { useMemo } from "react";
import { useDispatch, useSelector } from "react-redux";
import { GOOGLE_ANALYTICS_EVENTS } from "@/framework/actionTypes";
import { getPageToken } from "@/net/auth/renewTokenForPage";
import { deepLinkFormat } from "@/net/deepLinkFormat";
import { fillDeepLink } from "@/net/fillDeepLink";
import { markHandled } from "@/platform/markHandled";
import { openTokenLink } from "@/src/shared/links/openSecretLink";
import type { ConfiguredLink } from "@/src/shared/offers/privilegesTypes";
import { openIfPossible } from "@/src/utils/openIfPossible";
import { getTitle } from "../../privilegesSelectors";
import { getPrivilegesSource, type PrivilegesSource } from "../../privilegesSource";

export interface DetailsProps {
  /** The name of a partner's module, or the path of an offer in the settings. */
  moduleName: string;
  /** The first part of the page's name in analytics. */
  screenId?: string;
  /** The second part of the page's name in analytics. `moduleName` by default. */
  gaModuleName?: string;
}

export interface DetailsPage {
  source: PrivilegesSource;
  moduleName: string;
  screenId: string;
  /** The page's name in analytics. */
  path: string;
  /** Reports a press to analytics. */
  tag(event: string, category: string, item: string): void;
  report(event: string, eventCategory: string, eventAction: string, eventLabel?: string): void;
  /** Opens a configured link. Does nothing if the phone can't open it. */
  open(link: ConfiguredLink | undefined): void;
  /** Opens a link that may contain secrets or the customer's token, without storing it in the state. */
  openSecret(link: ConfiguredLink | undefined): void;
}

export const SERVICES_INTRODUCTION = "services introduction";

export function useDetailsPage({ moduleName, screenId = "", gaModuleName }: DetailsProps): DetailsPage {
  const dispatch = useDispatch();
  const source = useSelector((state: Parameters<typeof getPrivilegesSource>[0]) =>
    getPrivilegesSource(state, moduleName),
  );
  return useMemo(() => {
    const gaModule = gaModuleName || moduleName;
    const path = `${screenId}/${gaModule}`;

    const report: DetailsPage["report"] = (event, eventCategory, eventAction, eventLabel = path) =>
      void dispatch({ type: GOOGLE_ANALYTICS_EVENTS, payload: { event, eventCategory, eventAction, eventLabel } });

    return {
      source,
      moduleName,
      screenId,
      path,
      report,
      tag: (event, category, item) => report(event, category, `${getTitle(source)} - ${gaModule} - ${item}`),
      open: (link) => openIfPossible(deepLinkFormat(link, source.language), "app"),
      openSecret: (link) =>
        void markHandled(openTokenLink((state) => fillDeepLink(link, source.language, { token: getPageToken(state) }))),
    };
  }, [source, moduleName, screenId, gaModuleName, dispatch]);
}
