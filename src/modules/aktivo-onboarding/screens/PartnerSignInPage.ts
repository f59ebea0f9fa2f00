// The partner's page where the customer agrees to share the steps of their watch. The address at its end shows if they
// have agreed.
import type { Dispatch } from "@reduxjs/toolkit";
import { once } from "es-toolkit/function/once";
import { connect } from "react-redux";
import { dismiss, pop } from "@/framework/navigation/navigationService";
import type { RootState } from "@/framework/state";
import { store } from "@/framework/store/storeIndex";
import { getSelectedTabIndex, getUnselectedTabIndex } from "@/framework/system/tabSelectors";
import { toHttps } from "@/platform/links/linkRules";
import { canOpenUrl, openUrl } from "@/platform/links/links";
import { markHandled } from "@/platform/markHandled";
import { isCovered } from "@/platform/navigation/navigation";
import type { WebViewEvent } from "@/platform/webView/WebView";
import { getTrackerRedirectInNewTabRegex } from "@/src/shared/tracker/configSelectors";
import { isTrackerDevice } from "@/src/shared/tracker/devices";
import type { ContainerProps } from "@/src/shared/webPages/container/types";
import { VimoWebViewScreen } from "@/src/shared/webPages/container/VimoWebViewScreen";
import { connectDeviceFailure, connectDeviceSuccess } from "../actions/aktivoActions";
import { logger } from "../logger";

interface Props extends ContainerProps {
  /** Comes from the link, and may be any text. */
  device?: string;
  redirectURLSuccess?: string;
  redirectURLError?: string;
  redirectInNewTabRegex: readonly string[];
  isNewInstance?: boolean;
  selectPrevTab?(): void;
  connectDeviceSuccess(device: string | undefined): void;
  connectDeviceFail(device: string | undefined): void;
}

/**
 * Returns true if the page has reached the address `end`. Ignores `end` in another address's query, because the sign-in
 * page gets it as a parameter. Partners may write `end` with "http:", but phones load "https:" instead.
 */
function endsAt(url: string, end: string | undefined): boolean {
  const at = end ? toHttps(url).indexOf(toHttps(end)) : -1;
  return at >= 0 && !url.slice(0, at).includes("?");
}

function matches(pattern: string, url: string): boolean {
  try {
    return new RegExp(pattern).test(url);
  } catch (error) {
    logger.error(`Invalid pattern in the configuration: ${error}`);
    return false;
  }
}

/** Returns false if there is only one tab, or the customer hasn't changed tabs yet. */
function hasOtherTab(): boolean {
  const state = store.getState();
  return (getUnselectedTabIndex(state) ?? 0) !== (getSelectedTabIndex(state) ?? 0);
}

export class AktivoWebViewScreen extends VimoWebViewScreen<Props> {
  /**
   * Closes the screen, and then reports the result, so that the screen behind it shows a failure. Runs only once,
   * because web views report each address twice: when it begins to load, and when it has loaded.
   */
  #leave = once(async (report?: (device: string | undefined) => void) => {
    const { isModal, componentId, device } = this.props;
    // If the app was locked meanwhile, the screen may not exist any more.
    await (isModal ? dismiss : pop)(componentId).catch(() => undefined);
    report?.(device);
  });

  #openInBrowser = once(async (address: string) => {
    if (!(await canOpenUrl(address))) return;
    await openUrl(address);
    // Reports no result: the settings screen checks the status when the customer comes back.
    await this.#leave();
  });

  override onNavigationStateChange(event: WebViewEvent): void {
    super.onNavigationStateChange(event);
    const { url } = event;
    const { webViewUrl = "", redirectInNewTabRegex, redirectURLSuccess, redirectURLError } = this.props;
    if (redirectInNewTabRegex.some((pattern) => matches(pattern, url))) markHandled(this.#openInBrowser(webViewUrl));
    if (endsAt(url, redirectURLSuccess)) this.#leave(this.props.connectDeviceSuccess);
    else if (endsAt(url, redirectURLError)) this.#leave(this.props.connectDeviceFail);
  }

  /** Called when the customer closes the page, or goes back from its first page. The watch isn't connected then. */
  override onUnableToBack(): void {
    if (!isCovered(this.props.componentId)) this.#leave(this.props.connectDeviceFail);
  }

  override handleBackPress(): boolean {
    const { isNewInstance, isModal, selectPrevTab } = this.props;
    if (isNewInstance) return super.handleBackPress();
    if (selectPrevTab && !isModal && hasOtherTab()) selectPrevTab();
    else this.handleClosePress();
    return true;
  }
}

const mapStateToProps = (state: RootState) => ({
  ...VimoWebViewScreen.mapStateToProps(state),
  redirectInNewTabRegex: getTrackerRedirectInNewTabRegex(state),
});

const reportOf = (dispatch: Dispatch, outcome: typeof connectDeviceSuccess | typeof connectDeviceFailure) => {
  return (device: string | undefined) => void (isTrackerDevice(device) && dispatch(outcome({ device })));
};

const mapDispatchToProps = (dispatch: Dispatch) => ({
  ...VimoWebViewScreen.mapDispatchToProps(dispatch),
  connectDeviceSuccess: reportOf(dispatch, connectDeviceSuccess),
  connectDeviceFail: reportOf(dispatch, connectDeviceFailure),
});

export const PartnerSignInPage = connect(mapStateToProps, mapDispatchToProps)(AktivoWebViewScreen);
