// Sample responses of the banner service, to try A/B tests with the home screen's offers.
import { buildSetting } from "@/platform/device/buildSettings";

interface Banner {
  productType: string;
  picture: string;
  title: string;
  headerTitle?: string;
  subtitle: string;
  landingUrl: string;
  overlayContentTop?: string;
  overlayContentMiddle?: string;
  overlayContentBottom?: string;
  experimentIds?: readonly string[];
  variantIds?: readonly string[];
}

const banners: readonly Banner[] = [
  {
    productType: "pAndC-a",
    picture: "travel-wide.jpg",
    title: "Travel insurance",
    subtitle: "Two travel, one pays half",
    landingUrl: "/aio/api/product/travel/TWO4HALF",
    overlayContentTop: "Until April",
    overlayContentMiddle: "50% off",
    overlayContentBottom: "",
    experimentIds: ["VariantTestID"],
    variantIds: ["variantTestA", "variantTestB"],
  },
  {
    productType: "pAndC-a1",
    picture: "homeAndHelper-wide.jpg",
    title: "Home insurance",
    subtitle: "Two months free for new homes",
    landingUrl: "/en/offers/home-helper?promote=HOME2",
  },
  {
    productType: "allInOneOffers-a",
    picture: "checkUp-wide.jpg",
    title: "Health check",
    subtitle: "Bring someone, and both pay less",
    landingUrl: "/en/services/healthcheck",
  },
  {
    productType: "allInOneOffers-a",
    picture: "secondOpinion-wide.jpg",
    title: "Second opinion",
    headerTitle: "A second opinion, free",
    subtitle: "Specialists look at your reports",
    landingUrl: "/en/services/secondopinion",
  },
  {
    productType: "allInOneOffers-a",
    picture: "stepBonus-wide.jpg",
    title: "Step bonus",
    subtitle: "50,000 customers walk with us",
    landingUrl: `${buildSetting("PUBLIC_WEB_URL")}/en/step-bonus/rules`,
  },
];

function item({ picture, ...texts }: Banner) {
  const src = `${buildSetting("OFFER_PICTURES_URL")}/${picture}`;
  const image = {
    desktop: { src: `${src}?w=960&h=540`, alt: texts.title, width: 960, height: 540 },
    mobile: { src: `${src}?w=1038&h=333`, alt: texts.title, width: 1038, height: 333 },
  };
  return {
    startDate: "20260101",
    endDate: "20271231",
    content: {
      headerTitle: texts.title,
      ...texts,
      image,
      featureId: "home-floating",
      startDate: "2026-01-01T00:00:00+0000",
      endDate: "2027-12-31T00:00:00+0000",
    },
  };
}

export const sampleBanners = () => ({
  retrieveBannerResponse: {
    policies: [
      {
        policyNumber: "501-2345678",
        certificateNumber: null,
        dependentNumber: null,
        entityCode: "LHK",
        banners: { featureName: "home", banners: [{ profile: "Life" }, { items: banners.map(item) }] },
      },
    ],
  },
});
