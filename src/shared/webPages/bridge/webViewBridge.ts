// What the bridge and the screens around it agree on.

export const VIMOJS_VIMO_RESPONSE = "@VIMO_JS/RESPONSE";

/** Seconds after which a page counts as loaded, whatever it says. */
export const MAX_WEBVIEW_LOADING_IN_SECOND = 60;
