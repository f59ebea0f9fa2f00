// The container's way to the store. Screens that derive from it add to these.
import type { Dispatch } from "@reduxjs/toolkit";
import { POLICY_FOUND } from "@/framework/actionTypes";
import {
  WEBVIEW_CLOSING,
  WEBVIEW_DID_APPEAR,
  WEBVIEW_DID_DISAPPEAR,
  WEBVIEW_ON_URL_CHANGE,
} from "@/framework/sharedActions";
import type { RootState } from "@/framework/state";
import { getCustomerPolicies } from "@/src/shared/customer/selectors";
import { getDocumentAPI } from "@/src/shared/policies/gi/selectors";
import * as banners from "@/src/shared/policies/group/bannerActions";
import * as eb from "@/src/shared/policies/group/selectors";
import { sendPostMessageToWebView } from "../actions/navAction";
import { WebViewHelper } from "../bridge/WebViewHelper";
import { getCustomersState, getSendingPostMessage } from "../selectors";
import type { ContainerCallbacks, ContainerStateProps } from "./types";

export function mapStateToProps(state: RootState): ContainerStateProps {
  const customers = getCustomersState(state);
  return {
    ...WebViewHelper.mapStateToPros(state),
    sendingPostMessage: getSendingPostMessage(state),
    giDocumentAPI: getDocumentAPI(state),
    policies: getCustomerPolicies(customers),
    bannerContent: eb.getCoverageBanner(customers),
    claimHistoryBanner: eb.getClaimHistoryBanner(customers),
    claimHistorySpeechPopup: eb.getClaimHistorySpeechPopup(customers),
    webinarBanner: eb.getWebinarBanner(customers),
  };
}

export function mapDispatchToProps(dispatch: Dispatch): ContainerCallbacks {
  return {
    ...WebViewHelper.mapDispatchToProps(
      dispatch,
      WEBVIEW_DID_APPEAR,
      WEBVIEW_ON_URL_CHANGE,
      WEBVIEW_CLOSING,
      WEBVIEW_DID_DISAPPEAR,
    ),
    onResetSendPostMessageToWebView: () => dispatch(sendPostMessageToWebView(null)),
    onPolicyFound: () => dispatch({ type: POLICY_FOUND }),
    fetchCoverageBanner: (numbers) => dispatch(banners.fetchCoverageBanner(numbers)),
    fetchClaimHistoryBanner: (numbers) => dispatch(banners.fetchClaimHistoryBanner(numbers)),
    fetchWebinarBanner: (numbers) => dispatch(banners.fetchWebinarBanner(numbers)),
  };
}
