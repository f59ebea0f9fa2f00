// What the blocks of a details page share: where their texts come from, how they report presses and open links.
import { delay } from "es-toolkit/promise/delay";
import { useMemo } from "react";
import { useDispatch, useSelector } from "react-redux";
import { GOOGLE_ANALYTICS_EVENTS, PAGE_LOADED, PAGE_LOADING, PAGE_PARTIAL_LOADED } from "@/framework/actionTypes";
import { deepLinkFormat } from "@/net/deepLinkFormat";
import { fillDeepLink } from "@/net/fillDeepLink";
import type { Variables } from "@/net/stringFormatter";
import { isOwnLink } from "@/platform/linkRules";
import { canOpenUrl } from "@/platform/links";
import { quiet } from "@/platform/quiet";
import { openSecretLink } from "@/src/modules/vimo-deeplink-mapping/openSecretLink";
import { openIfPossible } from "@/src/utils/openIfPossible";
import { getTitle } from "../../privilegesSelectors";
import { getPrivilegesSource, type PrivilegesSource } from "../../privilegesSource";
import type { ConfiguredLink } from "../../privilegesTypes";

export interface DetailsProps {
  /** A partner's module, or the place of an offer in the settings. */
  moduleName: string;
  /** The first half of the page's name in analytics. */
  screenId?: string;
  /** The other half, when it isn't the module. */
  gaModuleName?: string;
}

export interface DetailsPage {
  source: PrivilegesSource;
  moduleName: string;
  screenId: string;
  /** The page's name in analytics. */
  path: string;
  /** Reports what was pressed. */
  tag(event: string, category: string, item: string): void;
  report(event: string, eventCategory: string, eventAction: string, eventLabel?: string): void;
  /** Opens a configured link, if the phone can. */
  open(link: ConfiguredLink | undefined): void;
  /** The same, and covers the page until it has opened. `values` may be secrets: the link never stands in the state. */
  openCovered(link: ConfiguredLink | undefined, values?: Variables): void;
}

/** Some links of the app open no page: they share something, or have nowhere to lead. */
const LONGEST_OPENING_MS = 10_000;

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

    /**
     * The page is covered until another one lies over it. What opens elsewhere leaves it in view. A partner who is
     * still being asked for his site covers it on his own account.
     */
    const follow = async (link: string) => {
      const opens = link !== "" && (await canOpenUrl(link));
      if (opens) await openSecretLink(link);
      const isOwn = opens && isOwnLink(link);
      if (isOwn) await delay(LONGEST_OPENING_MS);
      dispatch({ type: isOwn ? PAGE_PARTIAL_LOADED : PAGE_LOADED });
    };
    return {
      source,
      moduleName,
      screenId,
      path,
      report,
      tag: (event, category, item) => report(event, category, `${getTitle(source)} - ${gaModule} - ${item}`),
      open: (link) => openIfPossible(deepLinkFormat(link, source.language), "app"),
      openCovered: (link, values = {}) => {
        dispatch({ type: PAGE_LOADING });
        quiet(follow(fillDeepLink(link, source.language, values)).catch(() => dispatch({ type: PAGE_LOADED })));
      },
    };
  }, [source, moduleName, screenId, gaModuleName, dispatch]);
}
