import { partnerWebView } from "@/src/modules/vimo-e-hub/partners/partnerWebView";

export const healsWebView = partnerWebView("vimo-ps-teleconsultation", "healsWebView");
