import { partnerWebView } from "@/src/shared/partners/partnerWebView";

export const healsWebView = partnerWebView("vimo-ps-teleconsultation", "healsWebView");
