import { disclaimers } from "../disclaimers";
import { bannerSettings } from "./banner";

const share = (query: object) => ({ host: "vimo-common", pathname: "/share", query });

const invitation = {
  title: { en: "Vimo by JOV", zh: "Vimo by JOV" },
  message: {
    en: "I have my insurance on my phone now. Have a look at Vimo, the app of JOV.",
    zh: "我已經用手機管理保險。一起來試試 JOV 的應用程式 Vimo 吧！",
  },
};

export const commonSettings = (origin: string) => ({
  disclaimers: disclaimers(origin),
  share: {
    insuredInvitation: share(invitation),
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
