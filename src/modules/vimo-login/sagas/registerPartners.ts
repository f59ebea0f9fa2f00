import { put } from "typed-redux-saga";
import { registerPrivilegeViews } from "@/src/shared/offers/actions/myPrivilegesActions";

/** Lays out the partners' pages. Each configuration may bring new ones, once its features are loaded. */
export function* registerPartners() {
  const detailScreenId = "vimo-my-privileges/vimo-my-privileges-details-container";
  yield* put(registerPrivilegeViews({ homeScreenId: "vimo-my-privileges/home", detailScreenId }));
}
