// Fetches the banners of a policy's pages.
import { call, put } from "typed-redux-saga";
import { emptyList } from "@/framework/empty";
import type { Action } from "@/framework/state";
import { serializeError } from "@/net/serializeError";
import { getBannerStatus } from "@/src/shared/policies/group/bannerStatus";
import { filterBanner } from "@/src/shared/policies/group/filterBanner";
import { FETCH_WEBINAR_BANNER, type PolicyNumbers } from "@/src/shared/policies/group/policyBannerActions";
import { latest } from "@/src/utils/guarded";
import { type BannerPage, bannerPages } from "../banners/bannerPages";
import { fetchBannerReply } from "../services/fetchBannerReply";

/** Returns the policy that the banners are for, or undefined for webinar banners, which are for all customers. */
const policyOf = ({ type, payload }: Action): PolicyNumbers | undefined =>
  type === FETCH_WEBINAR_BANNER ? undefined : (payload as PolicyNumbers);

const isClosed = ({ closedAs }: BannerPage, policy: PolicyNumbers | undefined): boolean =>
  closedAs !== undefined &&
  policy !== undefined &&
  !getBannerStatus(policy.policyNumber, policy.dependentNumber, policy.certificateNumber, closedAs);

const fetchBanners = (page: BannerPage) =>
  function* (action: Action) {
    const { request, featureName, slots } = page;
    const policy = policyOf(action);
    yield* put({ type: `${request}_STARTED`, payload: policy });
    try {
      if (isClosed(page, policy)) {
        yield* put({ type: `${request}_SUCCESS`, payload: emptyList });
        return;
      }
      const reply = yield* call(fetchBannerReply, featureName, policy);
      for (const { featureId, read, success, notFound } of slots) {
        const [item] = filterBanner(reply, featureId).data;
        if (item) yield* put({ type: success, payload: read(item) });
        else yield* put({ type: notFound, payload: { err: "banner not found" } });
      }
    } catch (error) {
      yield* put({ type: `${request}_FAILED`, payload: serializeError(error) });
    }
  };

export function* policyBannerSaga() {
  for (const page of bannerPages) yield* latest(page.request, fetchBanners(page));
}
