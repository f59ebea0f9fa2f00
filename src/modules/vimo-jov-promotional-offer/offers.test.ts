// Tests which of the sample offers each group of an A/B test sees.
import { waitFor } from "@testing-library/react";
import { reducerRegistry } from "@/framework/registries";
import { resetForTests } from "@/framework/resetForTests";
import { store } from "@/framework/store/storeIndex";
import { simulate } from "@/platform/simulator";
import { fetchRemoteConfigSuccess } from "@/src/modules/firebase-ab-test/actions/configActions";
import { moduleList } from "@/src/modules/moduleList";
import { mockPromoRequest } from "./actions/PromoActions";
import { hasVariantA } from "./experiment";
import { init } from "./index";
import { getExperiment, getOffers, getPromoData } from "./selectors";

const variants = {
  "vimo-jov-promotional-offer": {
    PromotionalOfferSection: {
      remoteConfigName: "VariantTestID",
      variantTest1: { remoteConfigValue: "variantTestA" },
    },
  },
};

test.each`
  isOn       | settings        | value             | first                 | isVariantA
  ${"true"}  | ${{ variants }} | ${"variantTestA"} | ${"Travel insurance"} | ${true}
  ${"true"}  | ${{ variants }} | ${"variantTestB"} | ${"Travel insurance"} | ${false}
  ${"true"}  | ${{ variants }} | ${"baseline"}     | ${"Home insurance"}   | ${false}
  ${"true"}  | ${{}}           | ${"variantTestA"} | ${"Home insurance"}   | ${false}
  ${"false"} | ${{ variants }} | ${"variantTestA"} | ${"Travel insurance"} | ${false}
`(
  "with A/B tests $isOn and the settings $settings, the group $value sees $first first",
  async ({ isOn, settings, value, first, isVariantA }) => {
    resetForTests();
    simulate({ buildSettings: { IS_ENABLE_AB_TEST: isOn } });
    init();
    const tests = moduleList.get("firebase-ab-test")?.load();
    tests?.init?.({});
    reducerRegistry.replaceReducers();
    store.dispatch(tests?.appendServerConfig?.(settings) as never);
    store.dispatch(fetchRemoteConfigSuccess({ remoteConfigs: { VariantTestID: value } }));
    store.dispatch(mockPromoRequest());
    await waitFor(() => expect(getPromoData(store.getState())).toHaveLength(5));

    const [offer] = getOffers(store.getState());
    expect(offer?.title).toBe(first);
    expect(offer?.landingUrl).toMatch(/^vivuzizersit:\/\/vimo-banner-routing\?.*&entityCode=LHK&promoCode=&/);
    expect(hasVariantA(offer ?? {}, getExperiment(store.getState()))).toBe(isVariantA);
  },
);
