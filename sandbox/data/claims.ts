// The types of outpatient claims, with their diagnoses.
import type { Texts } from "./configuration";

interface Diagnosis {
  code: string;
  desc: Texts;
}

interface ConsultationType {
  id: string;
  /** The code that the claims department uses. */
  value: string;
  desc: Texts;
  diagnoses: readonly Diagnosis[];
}

const diagnosis = (code: string, en: string, zh: string): Diagnosis => ({ code, desc: { en, zh } });

/** For diagnoses that aren't listed. The customer types the diagnosis. */
const others = diagnosis("OTHERS", "Others", "其他");

const common = [
  diagnosis("J00", "Common cold", "感冒"),
  diagnosis("J11", "Influenza", "流行性感冒"),
  diagnosis("K52", "Gastroenteritis", "腸胃炎"),
  diagnosis("L20", "Eczema", "濕疹"),
];

export const consultationTypes: readonly ConsultationType[] = [
  { id: "Doctor", value: "GP", desc: { en: "General practitioner", zh: "普通科醫生" }, diagnoses: [...common, others] },
  {
    id: "Specialist",
    value: "SP",
    desc: { en: "Specialist", zh: "專科醫生" },
    diagnoses: [
      diagnosis("H52", "Disorders of refraction", "屈光不正"),
      diagnosis("I10", "High blood pressure", "高血壓"),
      diagnosis("M54", "Back pain", "背痛"),
      others,
    ],
  },
  {
    id: "H",
    value: "CHM",
    desc: { en: "Chinese herbalist", zh: "中醫" },
    diagnoses: [
      diagnosis("M79", "Muscle pain", "肌肉痛"),
      diagnosis("R05", "Cough", "咳嗽"),
      diagnosis("G47", "Sleep disorder", "睡眠障礙"),
      others,
    ],
  },
  {
    id: "Pharmacy",
    value: "PHA",
    desc: { en: "Prescribed medicine", zh: "處方藥物" },
    diagnoses: [diagnosis("E11", "Diabetes", "糖尿病"), diagnosis("J45", "Asthma", "哮喘"), others],
  },
  {
    id: "Other",
    value: "OTH",
    desc: { en: "Other", zh: "其他" },
    diagnoses: [diagnosis("Z23", "Vaccination", "疫苗接種"), diagnosis("Z01", "Eye test", "驗眼"), others],
  },
];

/** The highest amount that the app accepts, in the policy's currency. The company in Macau sends it as a string. */
export const maxClaimAmount = (companyCode?: string): number | string => (companyCode === "5" ? "3000.00" : 8000);
