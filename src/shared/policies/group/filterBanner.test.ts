import { filterBanner } from "./filterBanner";

const policy = (policyNumber: string | number, ...featureIds: string[]) => ({
  policyNumber,
  certificateNumber: null,
  entityCode: "DOD",
  banners: {
    banners: [
      { profile: `of ${policyNumber}` },
      { items: featureIds.map((featureId) => ({ content: { featureId } })) },
    ],
  },
});
const reply = (...policies: object[]) => ({ retrieveBannerResponse: { policies } });

test.each<[what: string, reply: unknown, policyNumber: string | undefined, found: string[], owner: string | undefined]>(
  [
    [
      "the banners of the first policy that has any",
      reply(policy("1", "b"), policy("2", "a", "b", "a"), policy("3", "a")),
      "",
      ["a", "a"],
      "2",
    ],
    ["the banners of the requested policy", reply(policy("1", "a"), policy(2, "a")), "2", ["a"], "2"],
    ["no banners, but the last policy", reply(policy("1", "b"), policy("2", "c")), undefined, [], "2"],
    ["nothing in an array", [], undefined, [], undefined],
  ],
)("finds %s", (_what, body, policyNumber, found, owner) => {
  const result = filterBanner(body, "a", policyNumber);
  expect(result.data.map(({ featureId }) => featureId)).toEqual(found);
  expect(result.policyNumber).toBe(owner);
});

test("a banner's link contains the policy's numbers, which its `landingUrl` can't change", () => {
  const content = { featureId: "a", landingUrl: "/x?policyNumber=9&b=1", headerTitle: "A & B" };
  const own = { ...policy("1"), banners: { banners: [{ profile: "P" }, { items: [{ content }] }] } };
  const [banner] = filterBanner(reply(own), "a").data;
  expect(banner?.userProfile).toBe("P");
  expect(Object.fromEntries(new URLSearchParams(banner?.deeplink.split("?")[1]))).toEqual({
    landingUrl: "/x?policyNumber=9&b=1",
    policyNumber: "1",
    certificateNumber: "",
    dependentNumber: "",
    entityCode: "DOD",
    promoCode: "",
    dob: "",
    gender: "",
    habbit: "",
    label: "A & B",
    featureId: "a",
    productType: "",
  });
});

test("throws if the response has another structure", () => {
  expect(() => filterBanner({ retrieveBannerResponse: {} }, "a")).toThrow();
});
