import type { Customer } from "../customers";
import { disclaimers } from "../disclaimers";
import { bannerSettings } from "./banner";

const share = (query: object) => ({ host: "vimo-common", pathname: "/share", query });

const invitation = {
  title: { en: "Vimo by JOV", zh: "Vimo by JOV" },
  message: {
    en: "I have my insurance on my phone now. Have a look at Vimo, the app from JOV.",
    zh: "我已經用手機管理保險。一起來試試 JOV 的應用程式 Vimo 吧！",
  },
};

export const commonSettings = (origin: string, customer: Customer) => ({
  disclaimers: disclaimers(origin, customer),
  share: {
    insuredInvitation: share(invitation),
    friendsReferral: share({
      title: invitation.title,
      message: {
        en: "Insure yourself with JOV and use my code ${referralCode}. We both get a voucher.",
        zh: "憑我的推薦碼 ${referralCode} 投保 JOV，我們各得禮券一張。",
      },
    }),
    demoUrl: share({ ...invitation, url: `${origin}/web/\${language}/services/mypolicy` }),
    demoImage: share({ ...invitation, url: `${origin}/content/chat/face.png` }),
    shareSingleText: {
      host: "vimo-common",
      pathname: "/shareSingle",
      query: { ...invitation, social: "whatsapp", url: `${origin}/web/\${language}/services/mypolicy` },
    },
  },
  banner: bannerSettings(origin),
  corpWebDomain: `${origin}/web`,
});
