// Data that lasts until the PIN screen next opens. It's never saved.
import type { ConsumerLogin } from "@/framework/system/types";

export interface BannerStatus {
  policyNumber: string;
  dependentNumber: string;
  certificateNumber: string;
  /** Such as "e-health-card". */
  type: string;
  /** True while the banner may show. */
  status: boolean;
}

interface SessionRecord {
  /** True while the offer pop-up may show. */
  readyToShowOfferPopUp?: boolean;
  /** Missing until the PIN screen has opened. */
  bannerStatus?: BannerStatus[];
  /** The customer's record, until the home screen takes it. */
  consumerLogin?: ConsumerLogin;
}

let session: SessionRecord = {};

export const UserSession = {
  initUserSession(): void {
    session = { readyToShowOfferPopUp: true, bannerStatus: [] };
  },
  /** Returns the session itself, not a copy. Callers may change its list of banners. */
  getUserSession: (): SessionRecord => session,
  setUserSession(partial: SessionRecord): void {
    session = { ...session, ...partial };
  },
};
