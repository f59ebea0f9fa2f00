import { emptyRecord } from "@/framework/empty";
import type { Action } from "@/framework/state";
import type { EbBannerState } from "@/src/shared/policies/group/types";
import { bannerPages } from "../banners/bannerPages";

const initial: EbBannerState = {
  error: emptyRecord,
  policyDetails: emptyRecord,
  checkCoverage: emptyRecord,
  claimHistoryBanner: emptyRecord,
  claimHistorySpeechPopup: emptyRecord,
  claimSubmission: emptyRecord,
  webinar: emptyRecord,
};

type Change = (payload: object, state: EbBannerState) => EbBannerState;

/**
 * Reducers by action type. Each request first clears its page's banners, so that no page shows the banner of another
 * policy.
 */
const changes = new Map<string, Change>(
  bannerPages.flatMap(({ request, slots }) => {
    const empty = Object.fromEntries(slots.map(({ key }) => [key, emptyRecord]));
    return [
      ...slots.flatMap(({ key, success, notFound }): [string, Change][] => [
        [success, (banner) => ({ [key]: banner })],
        [notFound, (error) => ({ [key]: emptyRecord, error })],
      ]),
      [`${request}_STARTED`, (policy, { owners }) => ({ ...empty, owners: { ...owners, [request]: policy } })],
      [`${request}_FAILED`, (error) => ({ ...empty, error })],
    ];
  }),
);

export function policyBannerReducer(state: EbBannerState = initial, { type, payload }: Action): EbBannerState {
  const change = changes.get(type);
  return change ? { ...state, ...change(payload as object, state) } : state;
}
