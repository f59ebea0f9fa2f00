// The insurer's hosted sign-in. It ends with a redirect for each scope. This screen catches the redirect's code before
// the page loads, and requests the tokens once it has all codes.
import type { Dispatch } from "@reduxjs/toolkit";
import type { ReactNode } from "react";
import { connect } from "react-redux";
import { deepLinkParse } from "@/framework/deepLinkParse";
import { mergeOptions, navigate, pop } from "@/framework/navigation/navigationService";
import { screenRegistry } from "@/framework/registries";
import type { RootState } from "@/framework/state";
import type { TopBarOptions } from "@/framework/wrappers/topBarOptions";
import {
  getAccessTokenRedirectUri,
  getAccessTokenScope,
  getAdditionalAccessTokens,
  getRequestAccessTokenApiUrl,
} from "@/net/auth/loginConfigSelectors";
import { LOGIN_PROCESS, logger } from "@/net/auth/loginLog";
import type { LoginConfig } from "@/net/auth/types";
import { isSandbox } from "@/net/isTrustedAddress";
import { buildSetting } from "@/platform/device/buildSettings";
import type { LoadRequest, WebViewEvent } from "@/platform/webView/WebView";
import { fetchAccessTokenRequest, updateAuthPasscode } from "@/src/shared/identity/actions/authActions";
import type { ContainerProps, ContainerState } from "@/src/shared/webPages/container/types";
import { VimoWebViewScreen } from "@/src/shared/webPages/container/VimoWebViewScreen";
import { LoginHeader } from "../components/LoginHeader";
import { catchAuthCode } from "../signIn/authCode";
import { REPORT_LOCATION } from "../signIn/pageLocation";

type AuthCodes = ReturnType<typeof fetchAccessTokenRequest>["payload"]["authCodes"];
type FurtherScope = NonNullable<LoginConfig["additionalAccessTokens"]>[number];

interface Props extends ContainerProps {
  /** The options with which the screen was opened. */
  topBar?: TopBarOptions;
  /** Part of an address. On that page, the back button closes the sign-in. */
  loginUrl?: string;
  requestAccessTokenApiUrl?: string;
  accessTokenRedirectUri?: string;
  accessTokenScope?: string;
  additionalAccessTokens: readonly FurtherScope[];
  onFetchAccessTokenRequest(url: string, authCodes: AuthCodes): void;
  onUpdateAuthPasscode(value: ""): void;
}

interface State extends ContainerState {
  /** The code of the main scope. */
  code?: string;
  /** The codes of the other scopes, by the scope's name. */
  additionalAuthCodes: Record<string, string>;
  /** The scopes that the page hasn't begun to sign in to. */
  additionalAccessTokens: readonly FurtherScope[];
  /** The scope that the page is signing in to. */
  additionalAccessToken?: FurtherScope;
  /** Replaces the address with which the screen was opened. */
  webViewUrl?: string;
}

/**
 * The time limit for the codes of all further scopes together. The identity provider knows the customer by then, so
 * they don't have to enter anything.
 */
const MAX_COLLECTING_MS = 10_000;

const LANGUAGE = /lang=[a-z]{2}/;

const log = (message: string) => logger.info(message, LOGIN_PROCESS);
const duration = () => `duration: ${logger.measure(LOGIN_PROCESS)}ms.`;

export class LoginWebViewScreen extends VimoWebViewScreen<Props, State> {
  static override mapStateToProps = (state: RootState) => ({
    ...VimoWebViewScreen.mapStateToProps(state),
    requestAccessTokenApiUrl: getRequestAccessTokenApiUrl(state),
    accessTokenRedirectUri: getAccessTokenRedirectUri(state),
    accessTokenScope: getAccessTokenScope(state),
    additionalAccessTokens: getAdditionalAccessTokens(state),
  });

  static override mapDispatchToProps = (dispatch: Dispatch) => ({
    ...VimoWebViewScreen.mapDispatchToProps(dispatch),
    onFetchAccessTokenRequest: (url: string, codes: AuthCodes) => dispatch(fetchAccessTokenRequest(url, codes)),
    onUpdateAuthPasscode: (value: "") => dispatch(updateAuthPasscode(value)),
  });

  /** True if the current page belongs to the identity provider. */
  isAdb2c = true;

  #timer?: ReturnType<typeof setTimeout>;
  /** When the app stops waiting, and continues with the codes that it has. */
  #collectsUntil = 0;
  /** True once the codes are handed over. They only work once. */
  #isHandedOver = false;

  constructor(props: Props) {
    super(props);
    const { additionalAccessTokens } = props;
    this.state = { ...this.state, additionalAuthCodes: {}, additionalAccessTokens };
  }

  override componentDidMount(): void {
    super.componentDidMount();
    this.hideTopBar();
  }

  override componentDidUpdate(before: Readonly<Props>, state: Readonly<State>): void {
    super.componentDidUpdate(before, state);
    if (this.props.language !== before.language) this.#changeLanguage();
  }

  override componentWillUnmount(): void {
    clearTimeout(this.#timer);
    super.componentWillUnmount();
  }

  override getUrl(): string | undefined {
    return this.state.webViewUrl ?? this.props.webViewUrl;
  }

  /**
   * Loads the current page in the new language. Its address may not name a language, for example after a form. Then the
   * first page loads again.
   */
  #changeLanguage(): void {
    // Once there is a code, the customer doesn't see the pages any more.
    if (this.state.code) return;
    const url = [this.webViewHelper.reportedUrl, this.getUrl()].find((address) => address && LANGUAGE.test(address));
    if (url) this.setState({ webViewUrl: url.replace(LANGUAGE, `lang=${this.props.language}`) });
  }

  // ---- top bar and errors ----

  hideTopBar(): void {
    mergeOptions(this.props, {
      topBar: { visible: false, drawBehind: false },
      statusBar: { visible: true, style: "dark", backgroundColor: "transparent" },
    });
  }

  resetTopBar(): void {
    mergeOptions(this.props, { statusBar: { visible: true, style: "light", backgroundColor: "transparent" } });
  }

  override renderCustomNavBar(): ReactNode {
    const { componentId, topNavBarState } = this.props;
    return topNavBarState.visible ? null : <LoginHeader componentId={componentId} hasDarkEdge={!this.isAdb2c} />;
  }

  override get hasHeader(): boolean {
    return true;
  }

  /** The pages themselves show what is wrong with a name or a password. */
  override isBareError(status: number): boolean {
    return status >= 500 && !this.state.code;
  }

  // ---- navigation of the page ----

  /** Runs before each load, so a page that comes with a code is never shown. */
  override onShouldStartLoadWithRequest({ url }: LoadRequest): boolean {
    if (this.#isHandedOver) return false;
    this.#updateTopBar(url);
    if (this.#opensOtherScreen(url)) return false;
    const { accessTokenRedirectUri: redirectUri, accessTokenScope: scope } = this.props;
    const code = catchAuthCode(url, this.state.additionalAccessToken ?? { redirectUri, scope });
    if (code) this.#storeCode(code);
    return !code;
  }

  #updateTopBar(url: string): void {
    const { host } = deepLinkParse(url);
    // Frames without a web address, such as "about:blank", have no host.
    if (!host) return;
    const isAdb2c = isSandbox(host.replace(/:\d+$/, "")) || host.includes(buildSetting("SIGN_IN_DOMAIN"));
    if (isAdb2c !== this.isAdb2c) isAdb2c ? this.hideTopBar() : this.resetTopBar();
    this.isAdb2c = isAdb2c;
  }

  #opensOtherScreen(url: string): boolean {
    const { componentId, externalLinks = [] } = this.props;
    if (!externalLinks.some((ending) => ending && url.endsWith(ending))) return false;
    navigate(componentId, screenRegistry.getVimoWebViewScreen()?.component, "", {
      webViewUrl: url,
      isHideBottomTabs: true,
      isHideTopbarBackButton: true,
    });
    return true;
  }

  #storeCode(code: string): void {
    const { additionalAccessToken, additionalAuthCodes } = this.state;
    const scope = additionalAccessToken?.scope;
    log(`Get ${scope ? "Tivara" : "Vimo app"} auth code success, ${duration()}`);
    if (scope) this.setState({ additionalAuthCodes: { ...additionalAuthCodes, [scope]: code } }, this.#getNextCode);
    else {
      this.#collectsUntil = Date.now() + MAX_COLLECTING_MS;
      this.setState({ code }, this.#getNextCode);
    }
  }

  /**
   * Signs in to the next scope, or hands over the codes if none is left. The loading view stays until the tokens arrive
   * and another screen replaces this one.
   */
  #getNextCode = (): void => {
    clearTimeout(this.#timer);
    const { code = "", additionalAuthCodes, additionalAccessTokens } = this.state;
    const next = additionalAccessTokens.at(-1);
    this.setState({ webLoading: true });
    if (next) {
      const others = additionalAccessTokens.slice(0, -1);
      this.setState({ additionalAccessTokens: others, additionalAccessToken: next, webViewUrl: next.pelmUri });
      // If a scope doesn't respond, the customer still gets in, and the next scope still gets its share of the time.
      const share = (this.#collectsUntil - Date.now()) / additionalAccessTokens.length;
      this.#timer = setTimeout(this.#getNextCode, share);
      return;
    }
    this.#isHandedOver = true;
    const { requestAccessTokenApiUrl = "", onFetchAccessTokenRequest, onUpdateAuthPasscode } = this.props;
    onFetchAccessTokenRequest(requestAccessTokenApiUrl, { code, additionalAuthCodes });
    // After every sign-in, the customer creates a new PIN.
    onUpdateAuthPasscode("");
  };

  override onNavigationStateChange(event: WebViewEvent): void {
    const { url } = event;
    const { webViewUrl, topBar } = this.props;
    // Without the query, which may hold codes and tokens.
    log(`LoginWebview onNavigationStateChange URL: ${url.split(/[?#]/)[0]}`);
    if (webViewUrl && url.includes(webViewUrl)) {
      log(`Loading login page start. ${duration()}`);
      mergeOptions(this.props, { topBar });
    }
    if (url.includes("login/B2C/post")) {
      logger.mark(LOGIN_PROCESS);
      log("User submit username & password to login, loading authentication.");
    }
    super.onNavigationStateChange(event);
  }

  override injectOnLoadEndJavascript(): void {
    super.injectOnLoadEndJavascript();
    try {
      this.webview?.run(REPORT_LOCATION);
    } catch {
      // The page has closed.
    }
  }

  override handleBackPress(): boolean {
    const { componentId, loginUrl } = this.props;
    if (!loginUrl || !this.webViewHelper.reportedUrl.includes(loginUrl)) return super.handleBackPress();
    pop(componentId);
    return true;
  }
}

const { mapStateToProps, mapDispatchToProps } = LoginWebViewScreen;

export const LoginPage = connect(mapStateToProps, mapDispatchToProps)(LoginWebViewScreen);
