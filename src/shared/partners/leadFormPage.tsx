// Product pages of partners, whose enquiry buttons open the app's own form.
import type { ComponentType } from "react";
import { connect } from "react-redux";
import type { RootState } from "@/framework/state";
import { deepLinkFormat } from "@/net/deepLinkFormat";
import { parseWebAddress } from "@/net/webAddress";
import type { ContainerProps } from "@/src/shared/webPages/container/types";
import { VimoWebViewScreen } from "@/src/shared/webPages/container/VimoWebViewScreen";
import { literal } from "@/src/shared/webPages/scriptPieces";
import { openIfPossible } from "@/src/utils/openIfPossible";
import type { LeadFormPageConfig } from "./leadFormModule";

const PREPARED_ATTRIBUTE = "vimo-lead-form";

/** Returns true if `uidWhiteList` contains a whole segment of the path. */
export const isListedPage = (url: string, uidWhiteList: readonly string[] = []): boolean =>
  (parseWebAddress(url)?.pathname.split("/") ?? []).some((segment) => segment !== "" && uidWhiteList.includes(segment));

/**
 * Returns a script that hides the configured parts of a page, and makes the enquiry buttons open the app's form. It may
 * run many times in one page.
 */
export function leadFormScript(settings: LeadFormPageConfig): string {
  const { cssSelectorsToHide = [], dataCategorySuffixToHide, triggerButtonSelector, removeAttributes = [] } = settings;
  const css = cssSelectorsToHide.map((selector) => `${selector} {display: none}`).join("\n");
  const message = JSON.stringify({
    action: "@VIMO_JS/GO_TO",
    payload: { url: deepLinkFormat(settings.leadFormDeepLink) },
  });
  return `(() => {
  const style = document.createElement("style");
  style.textContent = ${literal(css)};
  document.head?.appendChild(style);

  const suffix = ${literal(dataCategorySuffixToHide ?? "")};
  for (const button of document.querySelectorAll(".btn[data-category]"))
    if (suffix && button.dataset.category.endsWith(suffix)) button.remove();

  const selector = ${literal(triggerButtonSelector ?? "")};
  for (const button of selector ? document.querySelectorAll(selector) : []) {
    if (button.hasAttribute(${literal(PREPARED_ATTRIBUTE)})) continue;
    for (const name of ${literal(removeAttributes)}) button.removeAttribute(name);
    button.setAttribute(${literal(PREPARED_ATTRIBUTE)}, ${literal(PREPARED_ATTRIBUTE)});
    button.addEventListener("touchstart", () => window.ReactNativeWebView.postMessage(${literal(message)}));
  }
})();`;
}

interface Props extends ContainerProps {
  settings: LeadFormPageConfig;
}

class LeadFormWebView extends VimoWebViewScreen<Props> {
  /** The close button opens the configured link. The page stays open. */
  override navigationButtonPressed({ buttonId }: { buttonId: string }): void {
    if (buttonId === "backBtn" && !this.props.isHideTopbarBackButton) this.handleBackPress();
    if (buttonId === "closeBtn") openIfPossible(deepLinkFormat(this.props.settings.closeButtonDeepLink), "app");
  }

  getCurrentUrl(): string {
    return this.webViewHelper.reportedUrl || this.props.webViewUrl || "";
  }

  override injectOnLoadEndJavascript(): void {
    super.injectOnLoadEndJavascript();
    const { settings } = this.props;
    if (isListedPage(this.getCurrentUrl(), settings.uidWhiteList)) this.runScript(leadFormScript(settings));
  }
}

const { mapStateToProps, mapDispatchToProps } = LeadFormWebView;

/** Creates the page component for one partner's settings. */
export const leadFormPage = (getSettings: (state: RootState) => LeadFormPageConfig): ComponentType<ContainerProps> =>
  connect(
    (state: RootState) => ({ ...mapStateToProps(state), settings: getSettings(state) }),
    mapDispatchToProps,
  )(LeadFormWebView) as unknown as ComponentType<ContainerProps>;
