// Step challenges in the tracker platform's web app.
import type { Texts } from "./configuration";

interface StepChallenge {
  name: Texts;
  task: Texts;
  prize: Texts;
  /** The other participants in the ranking, with their steps. */
  others: readonly (readonly [nickname: string, steps: number])[];
}

export const stepChallenges: ReadonlyMap<string, StepChallenge> = new Map([
  [
    "harbour",
    {
      name: { en: "Around the Harbour", zh: "環繞維港" },
      task: { en: "Walk 70,000 steps within a week.", zh: "一星期內步行70,000步。" },
      prize: { en: "A HK$100 voucher for sports shoes", zh: "HK$100運動鞋優惠券" },
      others: [
        ["Siu Wai", 11_840],
        ["Man Yi", 8_215],
        ["Kit", 3_960],
        ["Uncle Fai", 1_105],
      ],
    },
  ],
  [
    "islands",
    {
      name: { en: "From Island to Island", zh: "跳島遊" },
      task: { en: "Walk 9,000 steps on ten days of this month.", zh: "本月內有十日步行達9,000步。" },
      prize: { en: "Two ferry tickets to Cheung Chau", zh: "長洲來回船票兩張" },
      others: [
        ["Ah Ming", 14_370],
        ["Grace", 9_020],
        ["Wing", 4_480],
      ],
    },
  ],
]);
