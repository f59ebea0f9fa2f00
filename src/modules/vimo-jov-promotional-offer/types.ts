// The home screen's offers: their settings from the server and their part of the state.
import type { FeatureConfig } from "@/framework/state";
import type { LinkTemplate } from "@/net/deepLinkFormat";
import type { CardProps } from "@/src/components/Card";

export interface PromoOffer {
  title?: string;
  description?: string;
  landingUrl?: string;
  image?: { mobile?: { src?: string } };
  overlay?: CardProps["overlay"];
  /**
   * The A/B tests that the offer is part of, and the groups that see it. If either is missing, all customers see it.
   */
  experimentIds?: readonly string[];
  variantIds?: readonly string[];
}

export interface PromoConfig extends FeatureConfig {
  welcomeMessage?: string;
  homeComponent?: { priority?: number; curveBg?: boolean };
  /** The link to the page with all offers. It may contain `${title}`. */
  listingDeepLink?: string | LinkTemplate;
}

export interface FetchedPromo {
  error: object;
  data: readonly PromoOffer[];
  isLoading: boolean;
  lastFetchSuccessTime: string | null;
  lastFetchSuccessLanguage: string | null;
  /** The customer profile that these offers are meant for. */
  profile?: string;
}

declare module "@/framework/state" {
  interface RootState {
    "vimo-jov-promotional-offer"?: { config?: PromoConfig; promo?: { fetchPromo: FetchedPromo } };
  }
}
