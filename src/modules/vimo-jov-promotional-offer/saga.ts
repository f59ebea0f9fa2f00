// For testers: replaces the insurer's offers with samples.
import { put, select } from "typed-redux-saga";
import { FETCH_POLICY_RESPONSE } from "@/framework/actionTypes";
import { getLanguage } from "@/framework/system/getLanguage";
import { filterBanner } from "@/src/shared/policies/group/filterBanner";
import { latest } from "@/src/utils/guarded";
import { fetchPromoSuccess, mockPromoRequest } from "./actions/PromoActions";
import { mapBannerObject } from "./mapBannerObject";
import { sampleBanners } from "./sampleBanners";

function* mockPromotionalOffers() {
  const { data, userProfile: profile } = filterBanner(sampleBanners(), "home-floating");
  const language = yield* select(getLanguage);
  yield* put(fetchPromoSuccess({ data: mapBannerObject(data), language, profile }));
  yield* put({ type: FETCH_POLICY_RESPONSE });
}

export function* promoSaga() {
  yield* latest(mockPromoRequest, mockPromotionalOffers);
}
