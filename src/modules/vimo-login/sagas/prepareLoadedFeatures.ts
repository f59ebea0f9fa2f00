import { put, select } from "typed-redux-saga";
import { getIsUnlocked } from "@/framework/system/systemSelectors";
import { registerPrivilegeViews } from "@/src/shared/offers/actions/myPrivilegesActions";
import { vhisDisclaimerFetchRequest } from "@/src/shared/stepBonus/actions/consentActions";
import { getIsLoadingVhis } from "@/src/shared/stepBonus/selectors";
import { areTermsKnown } from "@/src/shared/tracker/selectors";

/**
 * Requests what the customer's features need. Runs each time they have been loaded, apart from a change of the
 * language.
 */
export function* prepareLoadedFeatures() {
  if (!(yield* select(getIsUnlocked))) return;
  // Each configuration may bring new partners, whose pages aren't registered yet.
  const detailScreenId = "vimo-my-privileges/vimo-my-privileges-details-container";
  yield* put(registerPrivilegeViews({ homeScreenId: "vimo-my-privileges/home", detailScreenId }));
  // Links to the tracker need the customer's consents. The home screen may have requested them already.
  const isAsked = (yield* select(areTermsKnown)) || (yield* select(getIsLoadingVhis));
  if (!isAsked) yield* put(vhisDisclaimerFetchRequest());
}
