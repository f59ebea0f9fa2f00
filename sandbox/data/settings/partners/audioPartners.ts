// Partners who send sounds. Their page in the app is among the privileges, and leads to the player.
import type { Texts } from "../../configuration";
import { picturesOf } from "./hubPartners";

const audioLink = (origin: string, host: string, page: string, label: Texts) => {
  const [module, path] = host.split("/");
  return { host: module, pathname: `/${path}`, query: { url: `${origin}/web/\${language}/audio/${page}`, label } };
};

const calm = { en: "Evening Calm", zh: "晚間靜心" };
const stories = { en: "Bedtime Stories", zh: "睡前故事" };
const listen = { en: "Listen now", zh: "立即收聽" };

export const audioPartners = (origin: string) => ({
  "vimo-ps-meditation": {
    title: calm,
    subtitle: { en: "Meditations to listen to", zh: "冥想聲音導航" },
    shortDesc: { en: "They play on while you use the app.", zh: "使用應用程式時可繼續收聽。" },
    ...picturesOf("meditation"),
    privileges: {
      subtitle: calm,
      subjectDesc: { en: "Ten minutes for yourself", zh: "給自己十分鐘" },
      supportDesc: { en: "Mind health", zh: "心理健康" },
      iconKey: "healthservice/mind-health",
      ctaBtnText: listen,
      deepLink: audioLink(origin, "vimo-ps-meditation/neurum-health", "meditation", calm),
      summary: {
        en: "Three meditations for the evening, free of charge. Press play and put the phone away: the sound goes on when you leave the page.",
        zh: "三段晚間冥想，費用全免。按下播放後可放下手機，離開頁面仍會繼續播放。",
      },
    },
  },
  "vimo-ps-storytaler": {
    title: stories,
    subtitle: { en: "For children from three years", zh: "適合三歲或以上兒童" },
    shortDesc: { en: "Read aloud in both languages.", zh: "提供兩種語言朗讀。" },
    ...picturesOf("storytaler"),
    privileges: {
      subtitle: stories,
      subjectDesc: { en: "Somebody else reads tonight", zh: "今晚由我們說故事" },
      supportDesc: { en: "Family", zh: "家庭" },
      iconKey: "healthservice/wellness-offers",
      ctaBtnText: listen,
      deepLink: audioLink(origin, "vimo-ps-storytaler/storytaler-health", "stories", stories),
      summary: {
        en: "Three stories that end in sleep, written with child psychologists. Your child can start where you stopped last night.",
        zh: "三個助眠故事，與兒童心理學家共同編寫。可由昨晚停下的地方繼續收聽。",
      },
    },
  },
});
