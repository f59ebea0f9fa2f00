// Constants that the bridge shares with the web page screens.

export const VIMOJS_VIMO_RESPONSE = "@VIMO_JS/RESPONSE";

/** After this time a page counts as loaded, whatever it reports. */
export const MAX_WEBVIEW_LOADING_IN_SECOND = 60;
