// The policy features of a web page's screen: banners over the page, and answers to its requests.
import type { ReactNode } from "react";
import { store } from "@/framework/store/storeIndex";
import type { PageAnswers } from "@/src/shared/webPages/container/pageRequests";
import type { PolicyPart, ScreenWithPage } from "@/src/shared/webPages/container/policyPart";
import { getCustomersState } from "@/src/shared/webPages/selectors";
import { getDocumentAPI } from "../gi/selectors";
import { fetchWebinarBanner } from "../group/policyBannerActions";
import { getCoverageBanner } from "../group/selectors";
import { type BannerState, initialBanners } from "./bannerState";
import { PolicyBannersOfCustomer } from "./PolicyBanners";
import { policyAnswers } from "./policyAnswers";
import { closeBanner, handlePageLoaded, hasAllNumbers, readWebinarPage, withBannerStatus } from "./policyPages";

export class PagePolicies implements PolicyPart {
  private state = initialBanners;

  constructor(private readonly screen: ScreenWithPage) {}

  private readonly remember = (patch: Partial<BannerState>): void => {
    this.state = { ...this.state, ...patch };
    this.screen.forceUpdate();
  };

  readonly answers: PageAnswers = {
    anyPage: new Map([
      ["@VIMO_JS/CLOSE_EHEALTH_CARD_BANNER", () => closeBanner(this.state, "e-health-card")],
      ["@VIMO_JS/CLOSE_FUND_HISTORY_BANNER", () => closeBanner(this.state, "fundHistory")],
      ["@VIMO_JS/WEBINAR_CONFIRMATION_LANDED", () => this.webinarBooked()],
      [
        "@CUST/HIDE_SPEECH_POPUP",
        () => this.remember({ isEbWebinarConfirmationScreen: false, isEbClaimHistoryScreenClosedByWeb: true }),
      ],
    ]),
    trustedPages: policyAnswers,
  };

  private webinarBooked(): void {
    const { policyNumber, certificateNumber, dependentNumber } = this.state;
    store.dispatch(fetchWebinarBanner({ policyNumber, certificateNumber, dependentNumber }));
    this.remember({ isEbWebinarConfirmationScreen: true });
  }

  encodedDocuments(): readonly string[] {
    return getDocumentAPI(store.getState());
  }

  completeAddress(address: string): string {
    return withBannerStatus(address, this.screen.props);
  }

  pageLoaded(address: string): void {
    this.remember(handlePageLoaded(address, this.screen.props));
  }

  pageMoved(address: string): void {
    const webinar = readWebinarPage(address, this.screen.props);
    if (webinar && hasAllNumbers(webinar)) this.remember(webinar);
  }

  linkFollowed(): void {
    const { text } = getCoverageBanner(getCustomersState(store.getState()));
    if (this.state.isBenefitCoverage && text) this.remember({ isBenefitCoverage: false });
  }

  draw(): ReactNode {
    return (
      <PolicyBannersOfCustomer language={this.screen.props.language} state={this.state} onChange={this.remember} />
    );
  }
}
