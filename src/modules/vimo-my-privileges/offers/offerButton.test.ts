import { deepLinkParse } from "@/framework/deepLinkParse";
import type { OfferDetails } from "@/src/shared/offers/privilegesTypes";
import { getOfferButton } from "./offerButton";

const offer = (flags: object): OfferDetails => ({
  featureId: "friends",
  campaignKey: "F27",
  privileges: {
    ctaBtnText: { en: "Take part" },
    shareBtnText: { en: "Share" },
    alreadyEnrolled: { en: "You have" },
    promotionEnded: { en: "It's over" },
    shareMessageId: "invitation",
    ctaDeepLink: { host: "a", query: { of: "${campaignKey}/${featureId}" } },
    ...flags,
  },
});

const open = { isCtaEnabled: true };
const ended = { isCtaEnabled: false };
const friends = { isCtaEnabled: true, isReferralBtn: true };
const mayJoin = { eligible: "Y", campaignStatus: "Open" };
const hasJoined = { eligible: "Y", campaignStatus: "Enrolled", referralCode: "C&1" };

test.each`
  flags                       | sent     | referral                           | label          | isEnabled | note
  ${open}                     | ${false} | ${{}}                              | ${"Take part"} | ${true}   | ${""}
  ${open}                     | ${true}  | ${{}}                              | ${"Take part"} | ${false}  | ${"You have"}
  ${ended}                    | ${false} | ${{}}                              | ${"Take part"} | ${false}  | ${"It's over"}
  ${ended}                    | ${true}  | ${{}}                              | ${"Take part"} | ${false}  | ${"You have"}
  ${friends}                  | ${false} | ${{}}                              | ${"Take part"} | ${false}  | ${""}
  ${friends}                  | ${false} | ${mayJoin}                         | ${"Take part"} | ${true}   | ${""}
  ${friends}                  | ${false} | ${{ ...mayJoin, loading: true }}   | ${"Take part"} | ${false}  | ${""}
  ${friends}                  | ${true}  | ${hasJoined}                       | ${"Share"}     | ${true}   | ${""}
  ${friends}                  | ${false} | ${{ ...hasJoined, loading: true }} | ${"Share"}     | ${true}   | ${""}
  ${friends}                  | ${false} | ${{ ...hasJoined, eligible: "N" }} | ${"Share"}     | ${false}  | ${""}
  ${{ ...friends, ...ended }} | ${false} | ${hasJoined}                       | ${"Share"}     | ${false}  | ${"It's over"}
`("$flags, form sent: $sent, $referral: '$label', $isEnabled, '$note'", ({ flags, sent, referral, ...expected }) => {
  expect(getOfferButton(offer(flags), sent, referral, "en")).toMatchObject(expected);
});

test.each([
  ["it hasn't been requested yet", {}, friends, false],
  ["it's loading", { loading: true }, friends, false],
  ["the request has failed", { loading: false }, friends, true],
  ["it has loaded", { ...mayJoin, loading: false }, friends, false],
  ["the promotion has ended", { loading: false }, { ...friends, ...ended }, false],
])("the referral status counts as unknown only after a failure: %s", (_what, referral, flags, isUnknown) => {
  expect(getOfferButton(offer(flags), false, referral, "en").isUnknown).toBe(isUnknown);
});

test("the campaign's link contains the offer, and the message to friends contains the referral code", () => {
  const queryOf = (referral: object) => deepLinkParse(getOfferButton(offer(friends), false, referral, "en").link).query;
  expect(queryOf(mayJoin)).toEqual({ of: "F27/friends" });
  expect(queryOf(hasJoined)).toEqual({ templateId: "invitation", passProps: '{"referralCode":"C&1"}' });
});
