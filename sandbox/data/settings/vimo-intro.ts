/**
 * Builds the introduction's slides, whose sentences are split into runs so that a part can be
 * highlighted. Spaces belong to the runs, as in " is in one place.", or words would join.
 */
interface Run {
  text: string;
  highlighted?: boolean;
}

/**
 * The path has a fixed zero: 1 gives "greeting-slide-01.json", but 10 would give
 * "greeting-slide-010.json".
 */
const slide = (number: number, en: Run[], zh: Run[]) => ({
  image: `/assets/lottie/greeting-slides/greeting-slide-0${number}.json`,
  description: { en, zh },
});

export const introSettings = () => ({
  skip: { en: "Skip", zh: "跳過" },
  getStarted: { en: "Get Started", zh: "立即開始" },
  slides: [
    slide(
      1,
      [{ text: "Welcome. From now on " }, { text: "all your cover", highlighted: true }, { text: " is in one place." }],
      [{ text: "歡迎！由今天起，" }, { text: "所有保障", highlighted: true }, { text: "盡在一處。" }],
    ),
    slide(
      2,
      [{ text: "Ask Vimo", highlighted: true }, { text: " whenever you need help, day or night." }],
      [{ text: "不論日夜，需要協助時，" }, { text: "隨時向 Vimo 查詢", highlighted: true }, { text: "。" }],
    ),
    slide(
      3,
      [{ text: "Look after yourself with " }, { text: "offers and health tips", highlighted: true }, { text: "." }],
      [{ text: "善用" }, { text: "專屬優惠及健康資訊", highlighted: true }, { text: "，好好照顧自己。" }],
    ),
  ],
});
