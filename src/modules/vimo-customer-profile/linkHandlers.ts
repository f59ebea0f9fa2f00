import type { DeepLinkHandler } from "@/framework/registries/DeepLinkActionRegistry";
import * as link from "./actions/deepLinkActions";

/** The handlers by the path that follows the feature's name in a link. */
export const linkHandlers: [path: string, handler: DeepLinkHandler][] = [
  ["home", link.deepLinkToProfile],
  ["profile-auth", link.deepLinkToProfileAuth],
  ["insured-access", link.deepLinkToInsuredAccess],
  ["relogin-dialog", link.deepLinkToReLoginDialog],
  ["update-force-logout-flag", link.deepLinkToUpdateForceLogoutFlag],
  ["check-force-logout", link.deepLinkToCheckForceLogout],
  ["renewalupdate", link.deepLinkToRenewalUpdate],
  ["renew-success-callback", link.deepLinkToRenewalSuccessCallback],
  ["reset-username-or-password", link.deepLinkToResetUsernameOrPassword],
  ["change-contact", link.deepLinkToChangeContact],
];
