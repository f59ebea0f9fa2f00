import { put, select } from "typed-redux-saga";
import { getIsUnlocked } from "@/framework/system/systemSelectors";
import { registerPrivilegeViews } from "@/src/shared/offers/actions/myPrivilegesActions";
import { vhisDisclaimerFetchRequest } from "@/src/shared/stepBonus/actions/consentActions";
import { getIsLoadingVhis } from "@/src/shared/stepBonus/selectors";
import { areTermsKnown } from "@/src/shared/tracker/selectors";

/** What the customer's features need once they are loaded, whichever road has led him to them. */
export function* completeFeatures() {
  if (!(yield* select(getIsUnlocked))) return;
  // Each configuration may bring new partners, who have no pages yet.
  const detailScreenId = "vimo-my-privileges/vimo-my-privileges-details-container";
  yield* put(registerPrivilegeViews({ homeScreenId: "vimo-my-privileges/home", detailScreenId }));
  // Links to the tracker wait for the consents. The home screen has asked for them already.
  const isAsked = (yield* select(areTermsKnown)) || (yield* select(getIsLoadingVhis));
  if (!isAsked) yield* put(vhisDisclaimerFetchRequest());
}
