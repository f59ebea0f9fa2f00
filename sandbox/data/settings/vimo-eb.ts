/*
 * Builds the settings for group policies: the addresses of the claim form's lookups, the tiles,
 * and the texts for making a claim. The tiles come from `groupPolicyTiles`, so a tile added there
 * also appears here. Addresses mix two kinds of values: `origin` is filled in when the function
 * runs, while placeholders such as `${policyNumber}` stay in the text.
 */
import type { Texts } from "../configuration";
import { groupPolicyTiles } from "../groupPolicyTiles";

/**
 * Keeps the order of the texts: `paragraphs("a", "b")` gives `[{ text: "a" }, { text: "b" }]`.
 */
const paragraphs = (...texts: string[]) => texts.map((text) => ({ text }));

/**
 * The place appears in the title and in the last paragraph, so Hong Kong and Macau share every
 * other sentence. A change here alters the terms of both.
 */
const terms = (place: Texts) => ({
  title: { en: `Terms for claims in ${place.en}`, zh: `${place.zh}索償條款` },
  description: {
    en: paragraphs(
      "I declare that all that I have entered is true and complete, and that the documents are unchanged copies of the originals.",
      "I keep the original receipts for six months after the claim has been paid, and send them to JOV on request.",
      "I allow doctors, hospitals and other insurers to tell JOV what it needs to know to assess this claim.",
      `The law of ${place.en} applies.`,
    ),
    zh: paragraphs(
      "本人聲明所填報的資料均屬真實及完整，所附文件為未經修改的正本影像。",
      "本人會於賠償發放後保留收據正本六個月，並按JOV恆曜要求提交。",
      "本人授權醫生、醫院及其他保險公司向JOV恆曜提供評估本索償所需的資料。",
      `本條款受${place.zh}法律管轄。`,
    ),
  },
});

export function ebSettings(origin: string) {
  // Submissions go to this address itself, and the three lookups add their paths to it.
  const claims = `${origin}/api/claims/outpatient`;
  // Ordinary quotes keep the placeholders as plain text, and inserting this string into a template
  // literal doesn't evaluate them again.
  const policy = "policyNumber=${policyNumber}&certificateNumber=${certificateNumber}";
  // For a tile other than "claimsubmit", the condition in `featureList` is `false`, and spreading
  // that adds no keys.
  return {
    apiUrl: `${origin}/api/eb`,
    ebUploadDocUrl: `${origin}/api/claims/eb/documents`,
    vorneApiUrl: `${origin}/api/group-policies`,
    claimsubmit: {
      dependentsApiUrl: `${claims}/dependents?featureName=\${featureName}&${policy}`,
      consultationTypesApiUrl: `${claims}/types?${policy}`,
      diagnosisListApiUrl: `${claims}/types/\${consultType}/diagnoses`,
      submitClaimApiUrl: claims,
    },
    bannerApiBaseUrl: `${origin}/api/banners?channel=vimo`,
    filterPolicyListByRegex: { entityCode: "^DOD" },
    ebDeeplinkUrl: "vimo-eb-revamp",
    ui: {
      featureList: Object.entries(groupPolicyTiles).map(([id, label]) => ({
        id,
        label,
        ...(id === "claimsubmit" && { type: "function", function: "onSubmitClaim" }),
      })),
    },
    makeAClaimLabels: {
      typeSelectionTitle: { en: "What would you like to claim?", zh: "您想申請哪類索償？" },
      typeSelectionOutpatientTitle: { en: "Outpatient claim", zh: "門診索償" },
      typeSelectionOutpatientDesc: {
        en: "Visits to a doctor, a specialist or a herbalist, and medicine",
        zh: "普通科、專科或中醫門診及藥物",
      },
      typeSelectionInpatientTitle: { en: "Inpatient claim", zh: "住院索償" },
      typeSelectionInpatientDesc: { en: "Stays in hospital and day surgery", zh: "住院及日間手術" },
      tnc: {
        hk: terms({ en: "Hong Kong", zh: "香港" }),
        ma: terms({ en: "Macau", zh: "澳門" }),
      },
    },
  };
}
