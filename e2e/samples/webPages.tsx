// Sample web pages. Each row opens one by a link, as features do.
import { defineFeature } from "@/framework/defineFeature";
import { bindScreenInfo } from "@/framework/navigation/screenInfo";
import { reducerRegistry, screenRegistry } from "@/framework/registries";
import { mergeTexts, t } from "@/framework/texts";
import { deepLinkFormat } from "@/net/deepLinkFormat";
import { openUrl } from "@/platform/links/links";
import { Page, Row, Rows, type ScreenProps, useTopBar } from "./components/Page";
import { tabIcons } from "./tabIcons";

const { definition, appendServerConfig, configReducer } = defineFeature("sample-web-pages");

export { appendServerConfig };

/**
 * Merged at import, before a screen renders and asks `t` for them. Both languages have the same
 * keys.
 */
const texts = mergeTexts({
  en: {
    SAMPLE_WEB: "Web pages",
    SAMPLE_WEB_TEXT: "Each page shows another side of the app's web view.",
    SAMPLE_WEB_LINKS: "Links of all kinds",
    SAMPLE_WEB_MODAL: "The same over everything",
    SAMPLE_WEB_BARE: "Without the top bar",
    SAMPLE_WEB_MESSAGES: "Messages to the app",
    SAMPLE_WEB_DOCUMENT: "A policy summary",
    SAMPLE_WEB_CLAIM: "Claim documents",
    SAMPLE_WEB_CHANGED: "A page that the app changes",
    SAMPLE_WEB_VIDEO: "A video",
    SAMPLE_WEB_TROUBLES: "Faulty pages",
    SAMPLE_WEB_NOWHERE: "A link without a page",
  },
  zh: {
    SAMPLE_WEB: "網頁",
    SAMPLE_WEB_TEXT: "每個網頁展示應用程式內置瀏覽器的不同功能。",
    SAMPLE_WEB_LINKS: "各類連結",
    SAMPLE_WEB_MODAL: "以全螢幕顯示連結",
    SAMPLE_WEB_BARE: "不顯示頂部欄",
    SAMPLE_WEB_MESSAGES: "向應用程式傳送訊息",
    SAMPLE_WEB_DOCUMENT: "保單摘要",
    SAMPLE_WEB_CLAIM: "索償文件",
    SAMPLE_WEB_CHANGED: "由應用程式修改的網頁",
    SAMPLE_WEB_VIDEO: "影片",
    SAMPLE_WEB_TROUBLES: "有問題的網頁",
    SAMPLE_WEB_NOWHERE: "沒有網頁的連結",
  },
});

/**
 * Lets the type check accept these keys in `t`. Nothing of it remains at run time.
 */
declare module "@/framework/texts" {
  interface KnownTexts extends Readonly<typeof texts> {}
}

type Options = Record<string, unknown>;

/**
 * Options for the page that the app changes. The script adds a line to the body. The styles are
 * grouped under two keys: the rule under "*" colours the heading, the one under "os:ios" centres
 * it.
 */
const changes = {
  injectJs: "document.body.append('Added by the app')",
  "injectCss:json": { "*": { h1: { color: "#00838f" } }, "os:ios": { h1: { "text-align": "center" } } },
};

/**
 * Opens a page as other features would, by a link to the app's web view, and not by a direct call
 * to `navigate`. So a press also tests how the link is built and read.
 */
const open = (page: string, label: string, options: Options = {}) => {
  // The pages come from the same origin as the app, so the links hold on any host and port that
  // serves the sandbox.
  const { origin } = window.location;
  // "links" becomes the origin followed by "/pages/links". An empty page name stays empty instead
  // of becoming the address of the folder, which gives the last row its link without a page.
  const url = page && `${origin}/pages/${page}`;
  // These two addresses go with each link, so the links page can show both cases however it is
  // opened: plain, as a modal or without a bar.
  const rules = { externalLinks: `${origin}/pages/partner`, blockLinks: `${origin}/pages/blocked` };
  // The caller's options are spread last, so they add to the link or replace a value in it, such
  // as the label or a rule.
  openUrl(deepLinkFormat({ host: "vimo-webview", query: { url, label, ...rules, ...options } }));
};

function WebPages(props: ScreenProps) {
  useTopBar(props, t("SAMPLE_WEB"));
  // These labels serve twice, on the row and in the link. The page is thus labelled in the
  // language that the row had when it was rendered.
  const links = t("SAMPLE_WEB_LINKS");
  const messages = t("SAMPLE_WEB_MESSAGES");
  const summary = t("SAMPLE_WEB_DOCUMENT");
  const claim = t("SAMPLE_WEB_CLAIM");
  const changed = t("SAMPLE_WEB_CHANGED");
  const video = t("SAMPLE_WEB_VIDEO");
  const troubles = t("SAMPLE_WEB_TROUBLES");
  const nowhere = t("SAMPLE_WEB_NOWHERE");
  // The first three rows open the same page with the same label and differ in their options alone.
  // Their own labels say what is different about the view.
  return (
    <Page text={t("SAMPLE_WEB_TEXT")}>
      <Rows>
        <Row icon="functional/share" label={links} onPress={() => open("links", links)} />
        <Row
          icon="functional/document"
          label={t("SAMPLE_WEB_MODAL")}
          onPress={() => open("links", links, { isModal: true, isAutoHideTopbarBackButton: true })}
        />
        <Row
          icon="functional/mobile"
          label={t("SAMPLE_WEB_BARE")}
          onPress={() => open("links", links, { isHideTopbar: true })}
        />
        <Row
          icon="functional/chat"
          label={messages}
          onPress={() => open("bridge", messages, { info: "From the link", policyNumber: "12345678-1" })}
        />
        <Row icon="functional/document" label={summary} onPress={() => open("document.pdf", summary)} />
        <Row icon="functional/upload" label={claim} onPress={() => open("claim", claim)} />
        <Row icon="functional/settings" label={changed} onPress={() => open("echo", changed, changes)} />
        <Row icon="functional/arrow-circle-right" label={video} onPress={() => open("video", video)} />
        <Row icon="functional/notification" label={troubles} onPress={() => open("troubles", troubles)} />
        <Row icon="functional/close" label={nowhere} onPress={() => open("", nowhere)} />
      </Rows>
    </Page>
  );
}

const icon = tabIcons.cover;
/**
 * Bound once, so that the registry gets one fixed screen. It borrows the icon of the cover tab.
 */
const webPagesScreen = bindScreenInfo(definition.moduleName, "pages", icon, { key: "SAMPLE_WEB" })(WebPages);

/**
 * Registers the screen without the `isOpenToAll` option that the main sample feature passes for
 * its own.
 */
export function init(): void {
  reducerRegistry.register(definition.moduleName, "config", configReducer);
  screenRegistry.register(webPagesScreen);
}
