import { mergeTexts } from "@/framework/texts";
import "@/framework/buttonTexts";

const texts = mergeTexts({
  en: {
    UI_TNC: "Terms and Conditions",
    UI_I_AGREE: "I Agree",
    UI_VHIS_CONSENT_LOST: "Your consent hasn't reached us. Please agree once more.",
    UI_VHIS_NO_POLICY: "None of your policies is part of this programme.",
  },
  zh: {
    UI_TNC: "條款及細則",
    UI_I_AGREE: "我同意",
    UI_VHIS_CONSENT_LOST: "我們尚未收到您的同意，請重新確認。",
    UI_VHIS_NO_POLICY: "您的保單均未納入此計劃。",
  },
});

declare module "@/framework/texts" {
  interface KnownTexts extends Readonly<typeof texts> {}
}
