/*
 * Checks which text or setting wins when a module has usual settings, settings for a purchase
 * stage, or neither. Each test builds a small state with `stateOf`, derives a source from it and
 * passes the source to the selectors. The last test covers the identity of the source, which stays
 * the same between calls as long as its parts do.
 */
import { emptyRecord } from "@/framework/empty";
import type { RootState } from "@/framework/state";
import {
  getBanners,
  getDescription,
  getPriceLists,
  getProviderImage,
  getStepTitle,
  getTitle,
  getTncDesc,
} from "./privilegesSelectors";
import { CDP_MODULE_NAME, getPrivilegesSource } from "./privilegesSource";

const bought = (vendorId: string, purchaseStatus: string) => ({
  retrievePurchaseStatus: { vendors: [{ vendorId, purchaseStatus }] },
});

/**
 * Fills in only the branches of the state that the source reads: the module settings, the language
 * and the reply about the purchase. The double cast is needed because the rest of the state is
 * absent.
 */
function stateOf(moduleName: string, entry: object, reply?: object, language = "en"): RootState {
  const modules = { [moduleName]: entry };
  return {
    system: { system: { postLoginConfig: { moduleConfig: { modules } } } },
    persistedReducer: { "vimo-profile": { language } },
    "vimo-my-privileges": { privileges: { detailsPageInfo: reply ? { [moduleName]: reply } : undefined } },
  } as unknown as RootState;
}

/**
 * The stages override different fields, so the tests can tell a replaced value from one that falls
 * back to `privileges`. "C" has an empty banner list, while "NoSubscribed" has no list at all.
 */
const staged = {
  privileges: {
    subtitle: { en: "Health plan", zh: "健康計劃" },
    summary: { en: "For all" },
    banner: [{ src: "a" }],
    image: "doctor",
    providerImageDisabled: false,
  },
  privilegesSpecialStage: {
    NoSubscribed: { subtitle: { en: "Buy the plan" }, summary: { en: "" }, providerImageDisabled: true },
    C: { subtitle: { en: "Your plan" }, banner: [] },
  },
};

// Only "VAVA" with the status "Y" leads to stage "C", where the empty list hides the one usual
// banner. A missing or empty reply counts as not bought. The last row shows that another module
// ignores its stages even if it has the same reply.
test.each`
  moduleName         | reply                   | title             | banners
  ${CDP_MODULE_NAME} | ${undefined}            | ${"Buy the plan"} | ${1}
  ${CDP_MODULE_NAME} | ${bought("VAVA", "Y")}  | ${"Your plan"}    | ${0}
  ${CDP_MODULE_NAME} | ${bought("VAVA", "N")}  | ${"Buy the plan"} | ${1}
  ${CDP_MODULE_NAME} | ${bought("OTHER", "Y")} | ${"Buy the plan"} | ${1}
  ${CDP_MODULE_NAME} | ${emptyRecord}          | ${"Buy the plan"} | ${1}
  ${"vimo-ps-other"} | ${bought("VAVA", "Y")}  | ${"Health plan"}  | ${1}
`("$moduleName has the title '$title' for the purchase status $reply", ({ moduleName, reply, title, banners }) => {
  const source = getPrivilegesSource(stateOf(moduleName, staged, reply), moduleName);
  expect(getTitle(source)).toBe(title);
  expect(getBanners(source)).toHaveLength(banners);
});

test("An empty text of a stage doesn't replace the usual one, and no stage can hide the provider", () => {
  const source = getPrivilegesSource(stateOf(CDP_MODULE_NAME, staged), CDP_MODULE_NAME);
  expect(getDescription(source)).toBe("For all");
  expect(getProviderImage(source)).toBe("doctor");
});

test("A path finds an offer in the settings, and an unknown path returns an empty page", () => {
  const offerDetails = [{ featureId: "a" }, { featureId: "b", privileges: { subtitle: { zh: "優惠" } } }];
  const state = stateOf("vimo-my-privileges", { offers: { offerDetails } }, undefined, "zh");
  // The path splits into the module, "offers", "offerDetails" and the index. Index 1 has a title,
  // index 0 has no `privileges`, and -1 isn't an own key of the list, so the last two give "".
  const titleAt = (index: number) =>
    getTitle(getPrivilegesSource(state, `vimo-my-privileges.offers.offerDetails[${index}]`));
  expect([titleAt(1), titleAt(0), titleAt(-1)]).toEqual(["優惠", "", ""]);
  expect(getTitle(getPrivilegesSource(state, "constructor"))).toBe("");
});

test("Missing settings have defaults in each language", () => {
  const privileges = {
    priceLists: [{ label: { zh: "價目" }, link: { en: "/a.pdf" } }],
    stepSection2: { title: { en: "How" } },
    tncDesc2: { label: { en: "and" } },
  };
  const source = getPrivilegesSource(stateOf("vimo-ps-a", { privileges }), "vimo-ps-a");
  // An entry without a text in the customer's language stays in the list with "" in its place.
  expect(getPriceLists(source)).toEqual([{ label: "", link: "/a.pdf" }]);
  expect([getStepTitle(source), getStepTitle(source, "2")]).toEqual(["", "How"]);
  expect([getTncDesc(source), getTncDesc(source, 1)]).toEqual([{}, privileges.tncDesc2]);
});

test("The source stays the same object until something in it changes", () => {
  const state = stateOf("vimo-ps-b", staged);
  const before = getPrivilegesSource(state, "vimo-ps-b");
  expect(getPrivilegesSource({ ...state }, "vimo-ps-b")).toBe(before);
  // `staged` is the same object in both states, so the language alone causes the new source.
  expect(getPrivilegesSource(stateOf("vimo-ps-b", staged, undefined, "zh"), "vimo-ps-b")).not.toBe(before);
});
