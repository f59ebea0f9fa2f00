// Recognises pages about a customer's policy by their addresses. The app shows banners over some of them, and tells
// others which of their own banners to show. The policy's numbers are partly in the address, partly in the screen's
// link.

import { store } from "@/framework/store/storeIndex";
import { getCustomerPolicies } from "@/src/shared/customer/selectors";
import { getCustomersState } from "@/src/shared/webPages/selectors";
import { getBannerStatus, updateBannerStatus } from "../group/bannerStatus";
import { fetchClaimHistoryBanner, fetchCoverageBanner, type PolicyNumbers } from "../group/policyBannerActions";
import type { BannerState } from "./bannerState";

type BannerType =
  | "benefit-coverage-slide-banner"
  | "e-health-card"
  | "fundHistory"
  | "claim-history"
  | "claim-history-modal"
  | "claim-history-speech-popup";

export const mayShowBanner = ({ policyNumber, dependentNumber, certificateNumber }: PolicyNumbers, type: BannerType) =>
  getBannerStatus(policyNumber, dependentNumber, certificateNumber, type);

/** Closes a banner until the app is unlocked again. */
export const closeBanner = ({ policyNumber, dependentNumber, certificateNumber }: PolicyNumbers, type: BannerType) =>
  updateBannerStatus(policyNumber, dependentNumber, certificateNumber, false, type);

export const hasAllNumbers = (numbers: PolicyNumbers): boolean =>
  Boolean(numbers.policyNumber && numbers.certificateNumber && numbers.dependentNumber);

/** The policy in the screen's link: "<policy>-<certificate>", and sometimes also the policy number alone. */
interface LinkedPolicyNumbers {
  policyNumber?: string;
  onlyPolicyNumber?: string;
}

const policyOf = ({ policyNumber, onlyPolicyNumber }: LinkedPolicyNumbers): string =>
  onlyPolicyNumber || policyNumber || "";
const certificateOf = ({ policyNumber }: LinkedPolicyNumbers): string => policyNumber?.split("-")[1] ?? "";

/** Returns the first two values of the query, whatever their keys. */
function queryValues(piece: string | undefined): [first: string | undefined, second: string | undefined] {
  const at = piece?.indexOf("?") ?? -1;
  const pairs = at < 0 ? [] : (piece?.slice(at + 1).split("&") ?? []);
  const value = (pair: string | undefined) => pair?.slice(pair.indexOf("=") + 1 || pair.length);
  return [value(pairs[0]), value(pairs[1])];
}

function readCoveragePage(address: string, policy: LinkedPolicyNumbers): PolicyNumbers | undefined {
  if (!address.includes("check-coverage") || !address.includes("eb")) return undefined;
  const pieces = address.split("/");
  return {
    policyNumber: policyOf(policy),
    certificateNumber: pieces[9] ?? "",
    dependentNumber: pieces[12]?.split("?")[0] ?? "",
  };
}

function readClaimHistoryPage(address: string, policy: LinkedPolicyNumbers): PolicyNumbers | undefined {
  const [, dependentNumber] = queryValues(address.split("/").at(-1));
  if (!address.includes("claim-history") || !address.includes("eb") || dependentNumber === undefined) return undefined;
  return { policyNumber: policyOf(policy), certificateNumber: certificateOf(policy), dependentNumber };
}

function readHealthCardPage(address: string, policy: LinkedPolicyNumbers): PolicyNumbers | undefined {
  const pieces = address.split("/").slice(0, 8);
  const [, dependentNumber] = queryValues(pieces.at(-1));
  const isCard = pieces.at(-1)?.includes("e-health-card") && pieces.at(-3)?.includes("eb");
  if (!isCard || dependentNumber === undefined) return undefined;
  return { policyNumber: policyOf(policy), certificateNumber: certificateOf(policy), dependentNumber };
}

export function readWebinarPage(address: string, policy: LinkedPolicyNumbers): PolicyNumbers | undefined {
  const [first, dependentNumber = ""] = queryValues(address.split("/").at(-1));
  const isWebinar = ["eb", "webinar", "policy_number"].every((part) => address.includes(part));
  if (!isWebinar || first === undefined) return undefined;
  return { policyNumber: first.split("-")[0] ?? "", certificateNumber: certificateOf(policy), dependentNumber };
}

const noPolicy: PolicyNumbers = { policyNumber: "", certificateNumber: "", dependentNumber: "" };

const isFundPage = (address: string): boolean =>
  address.split(/[?#]/)[0]?.split("/").at(-1)?.includes("manage-fund") ?? false;

/**
 * Adds a parameter to the addresses of health-card and fund pages, so that they don't show a banner that the customer
 * has closed.
 */
export function withBannerStatus(address: string, policy: LinkedPolicyNumbers): string {
  const card = readHealthCardPage(address, policy);
  const withStatus = card ? `${address}&showStatus=${mayShowBanner(card, "e-health-card")}` : address;
  if (!isFundPage(address) || mayShowBanner(noPolicy, "fundHistory")) return withStatus;
  return `${withStatus}${withStatus.includes("?") ? "&" : "?"}hideBanner=true`;
}

const isGroupMedical = (screen: LinkedPolicyNumbers): boolean => {
  const policies = getCustomerPolicies(getCustomersState(store.getState()));
  const policy = policies.find(({ policyNumber }) => policyNumber === policyOf(screen));
  return policy?.policyCategory?.includes("Group Medical Plan") ?? false;
};

function handleCoveragePage(address: string, policy: LinkedPolicyNumbers): Partial<BannerState> {
  const numbers = readCoveragePage(address, policy);
  if (!numbers) return {};
  const isDue = hasAllNumbers(numbers) && mayShowBanner(numbers, "benefit-coverage-slide-banner");
  if (isDue) store.dispatch(fetchCoverageBanner(numbers));
  return { ...(isDue && numbers), ...(isGroupMedical(policy) && { isBenefitCoverage: true }) };
}

function handleClaimHistoryPage(address: string, policy: LinkedPolicyNumbers): Partial<BannerState> {
  const numbers = readClaimHistoryPage(address, policy);
  if (!numbers) return {};
  store.dispatch(fetchClaimHistoryBanner(numbers));
  return { ...numbers, isOnEbClaimHistoryWebView: true };
}

/** Requests the banners for a page that has loaded. Returns the changes to the screen's `BannerState`. */
export const handlePageLoaded = (address: string, policy: LinkedPolicyNumbers): Partial<BannerState> => ({
  ...handleCoveragePage(address, policy),
  ...handleClaimHistoryPage(address, policy),
  ...readHealthCardPage(address, policy),
});
