// What the app remembers from one unlocking to the next, and never saves.
import type { ConsumerLogin } from "@/framework/system/types";

export interface BannerStatus {
  policyNumber: string;
  dependentNumber: string;
  certificateNumber: string;
  /** Such as "e-health-card". */
  type: string;
  /** Whether the banner may still show. */
  status: boolean;
}

interface SessionRecord {
  /** Whether the offer pop-up may still show. */
  readyToShowOfferPopUp?: boolean;
  /** Absent until the customer has unlocked the app. */
  bannerStatus?: BannerStatus[];
  /** The customer's record, until the home screen takes it. */
  consumerLogin?: ConsumerLogin;
}

let session: SessionRecord = {};

export const UserSession = {
  initUserSession(): void {
    session = { readyToShowOfferPopUp: true, bannerStatus: [] };
  },
  /** The record itself: its list of banners may be changed in place. */
  getUserSession: (): SessionRecord => session,
  setUserSession(partial: SessionRecord): void {
    session = { ...session, ...partial };
  },
};
