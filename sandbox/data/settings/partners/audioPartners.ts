// Partners with audio content. Their pages are on the privileges tab, and open the player.
import type { Texts } from "../../configuration";
import { picturesOf } from "./hubPartners";

/**
 * Splits host at the slash: "vimo-ps-meditation/neurum-health" becomes the host vimo-ps-meditation
 * and the pathname /neurum-health. The text needs exactly one slash, since a third part would be
 * dropped and a missing second one would give the pathname /undefined.
 */
const audioLink = (origin: string, host: string, page: string, label: Texts) => {
  const [module, path] = host.split("/");
  return { host: module, pathname: `/${path}`, query: { url: `${origin}/web/\${language}/audio/${page}`, label } };
};

/**
 * One record for the title, the subtitle in privileges and the label of the link, so the three
 * stay alike.
 */
const calm = { en: "Evening Calm", zh: "晚間靜心" };
const stories = { en: "Bedtime Stories", zh: "睡前故事" };
const listen = { en: "Listen now", zh: "立即收聽" };

const enquiry = {
  enquiry: { en: "Questions?", zh: "查詢" },
  enquiryDesc: { en: "Call ", zh: "致電" },
  tel: { en: "852 2519 0000", zh: "852 2519 0000" },
};

/**
 * The items go into the HTML as they are, so an ampersand or angle bracket in one must be written
 * as an entity. Each language has its own list, and both need the same order to say the same.
 */
const topic = (title: Texts, en: readonly string[], zh: readonly string[]) => {
  const list = (items: readonly string[]) => `<ul>${items.map((item) => `<li>${item}</li>`).join("")}</ul>`;
  return { title, desc: { en: list(en), zh: list(zh) } };
};

/**
 * Each key equals the part before the slash in the host given to audioLink, so keep the two alike
 * when adding a partner. picturesOf is spread after the texts, so a title, subtitle or shortDesc
 * from it would win. The link keeps ${language} as a placeholder in its address.
 */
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
      icon: "/assets/images/mh-stress-care.png",
      ctaBtnText: listen,
      deepLink: audioLink(origin, "vimo-ps-meditation/neurum-health", "meditation", calm),
      summary: {
        en: "Three meditations for the evening, free of charge. Press play and put the phone away: the sound goes on when you leave the page.",
        zh: "三段晚間冥想，費用全免。按下播放後可放下手機，離開頁面仍會繼續播放。",
      },
      section: [
        topic(
          { en: "When it helps", zh: "適用時刻" },
          ["You can't stop thinking of work", "You wake up at three", "You wait for a result"],
          ["無法放下工作", "半夜醒來", "等候檢查結果"],
        ),
      ],
      ...enquiry,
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
      icon: "/assets/images/storytaler.png",
      ctaBtnText: listen,
      deepLink: audioLink(origin, "vimo-ps-storytaler/storytaler-health", "stories", stories),
      summary: {
        en: "Three stories that end in sleep, written with child psychologists. Your child can start where you stopped last night.",
        zh: "三個助眠故事，與兒童心理學家共同編寫。可由昨晚停下的地方繼續收聽。",
      },
      banner: [{ src: "/assets/images/storytaler-img-1.jpg" }, { src: "/assets/images/storytaler-img-2.jpg" }],
      section: [
        topic(
          { en: "Tonight's stories", zh: "今晚的故事" },
          ["The last ferry", "The lantern that slept", "A dolphin moves house"],
          ["最後一班渡輪", "打瞌睡的燈籠", "海豚搬家記"],
        ),
      ],
      ...enquiry,
    },
  },
});
