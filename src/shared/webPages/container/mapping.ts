// Redux props of `VimoWebViewScreen`. Derived screens add their own.
import type { Dispatch } from "@reduxjs/toolkit";
import { POLICY_FOUND } from "@/framework/actionTypes";
import {
  WEBVIEW_CLOSING,
  WEBVIEW_DID_APPEAR,
  WEBVIEW_DID_DISAPPEAR,
  WEBVIEW_ON_URL_CHANGE,
} from "@/framework/sharedActions";
import type { RootState } from "@/framework/state";
import { sendPostMessageToWebView } from "../actions/navAction";
import { WebViewHelper } from "../bridge/WebViewHelper";
import { getSendingPostMessage } from "../selectors";
import type { ContainerCallbacks, ContainerStateProps } from "./types";

export function mapStateToProps(state: RootState): ContainerStateProps {
  return {
    ...WebViewHelper.mapStateToPros(state),
    sendingPostMessage: getSendingPostMessage(state),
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
  };
}
