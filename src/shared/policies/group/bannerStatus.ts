// Stores which banners the customer has closed since unlocking the app.
import { type BannerStatus, UserSession } from "@/src/shared/customer/UserSession";

function find(policyNumber: string, dependentNumber: string, certificateNumber: string, type: string): BannerStatus {
  const banners = UserSession.getUserSession().bannerStatus;
  const found = banners?.find(
    (banner) =>
      banner.policyNumber === policyNumber &&
      banner.dependentNumber === dependentNumber &&
      banner.certificateNumber === certificateNumber &&
      banner.type === type,
  );
  if (found) return found;
  const banner = { policyNumber, dependentNumber, certificateNumber, type, status: true };
  banners?.push(banner);
  return banner;
}

/** Returns true if the banner may be shown. */
export const getBannerStatus = (
  policyNumber: string,
  dependentNumber: string,
  certificateNumber: string,
  type: string,
): boolean => find(policyNumber, dependentNumber, certificateNumber, type).status;

/** Closes the banner if `status` is false. True doesn't open it again. */
export function updateBannerStatus(
  policyNumber: string,
  dependentNumber: string,
  certificateNumber: string,
  status: boolean,
  type: string,
): void {
  const banner = find(policyNumber, dependentNumber, certificateNumber, type);
  banner.status = banner.status && status;
}
