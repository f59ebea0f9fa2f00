import { call, delay, put, race, select, take } from "typed-redux-saga";
import { deepLinkParse } from "@/framework/deepLinkParse";
import { showModal } from "@/framework/navigation/navigationService";
import type { RootState } from "@/framework/state";
import { getUUID } from "@/framework/system/deviceInfoSelectors";
import { getLanguage } from "@/framework/system/getLanguage";
import type { FollowedLink } from "@/framework/withLink";
import { configuredOrigin } from "@/net/linkOrigins";
import { openUrl } from "@/platform/links/links";
import * as accepted from "@/src/shared/customer/actions/tncDisclaimerStateActions";
import { getKnownTncDisclaimerIds, getReadTncDisclaimerIds } from "@/src/shared/customer/selectors";
import { linkHandler } from "@/src/utils/createLinkActions";
import { disclaimerLink } from "../actions/deepLinkActions";
import { getTransitionModalProps } from "../disclaimerProps";
import { transitionModalScreen } from "../screens/transitionModalScreen";
import { getDisclaimers } from "../selectors";

/** After this time, the disclaimer is shown, even if the customer has accepted it before. */
const MAX_WAIT_MS = 5000;

/** Waits for the list of accepted disclaimers, which is still loading right after the sign-in. */
function* hasAccepted(id: string) {
  if (!(yield* select(getKnownTncDisclaimerIds))) {
    yield* put(accepted.fetchTncDisclaimerState());
    yield* race([
      take([accepted.fetchTncDisclaimerStateSuccess, accepted.fetchTncDisclaimerStateFailure]),
      delay(MAX_WAIT_MS),
    ]);
  }
  return (yield* select(getReadTncDisclaimerIds)).includes(id);
}

function* followDisclaimerLink({ componentId, url, origin }: FollowedLink) {
  const state = yield* select((root: RootState) => root);
  const opener = { componentId, language: getLanguage(state), deviceId: getUUID(state) };
  const props = getTransitionModalProps(deepLinkParse(url).query, getDisclaimers(state), opener);
  if (!props) return;

  const next = configuredOrigin(url, origin);
  if (!props.showOnce || !(yield* hasAccepted(props.id))) {
    yield* call(showModal, transitionModalScreen, { ...props, origin: next, gaFeatureId: props.id });
    return;
  }
  const accept = props.buttons.find(({ saveTncDisclaimerState }) => saveTncDisclaimerState);
  if (!accept) throw new Error(`The disclaimer ${props.id} has no button that accepts it`);
  yield* call(openUrl, accept.deepLink, next);
}

/**
 * Shows the disclaimer that a link names. If it only shows once and the customer has accepted it, opens the link of its
 * accept button instead.
 */
export const showDisclaimer = linkHandler(disclaimerLink, followDisclaimerLink);
