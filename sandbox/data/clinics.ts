// The network's clinics. Members pay nothing there if they show their health card.
import type { Texts } from "./configuration";
import type { Customer } from "./customers";

type Area = "island" | "kowloon" | "territories" | "macau";

export const areas: Readonly<Record<Area, Texts>> = {
  island: { en: "Hong Kong Island", zh: "香港島" },
  kowloon: { en: "Kowloon", zh: "九龍" },
  territories: { en: "New Territories", zh: "新界" },
  macau: { en: "Macau", zh: "澳門" },
};

export interface Clinic {
  area: Area;
  name: Texts;
  address: Texts;
  phone: string;
  /** The closing time on Sundays. From Monday to Saturday, all clinics are open from 9 a.m. to 7 p.m. */
  sunday?: Texts;
}

const clinic = (
  area: Area,
  phone: string,
  name: readonly [string, string],
  address: readonly [string, string],
  sunday?: readonly [string, string],
): Clinic => ({
  area,
  phone,
  name: { en: name[0], zh: name[1] },
  address: { en: address[0], zh: address[1] },
  ...(sunday && { sunday: { en: sunday[0], zh: sunday[1] } }),
});

const untilOne = ["until 1 p.m.", "至下午1時"] as const;
const untilSix = ["until 6 p.m.", "至下午6時"] as const;

export const clinics: readonly Clinic[] = [
  clinic(
    "island",
    "2523 1100",
    ["Central Family Clinic", "中環家庭診所"],
    ["5/F, 20 Wellington Street, Central", "中環威靈頓街20號5樓"],
    untilOne,
  ),
  clinic(
    "island",
    "2574 1100",
    ["Wan Chai Medical Centre", "灣仔醫務中心"],
    ["2/F, 88 Johnston Road, Wan Chai", "灣仔莊士敦道88號2樓"],
  ),
  clinic(
    "island",
    "2563 1100",
    ["North Point Clinic", "北角診所"],
    ["Ground floor, 12 Marble Road, North Point", "北角馬寶道12號地下"],
  ),
  clinic(
    "kowloon",
    "2368 1100",
    ["Tsim Sha Tsui Doctors", "尖沙咀醫務所"],
    ["9/F, 33 Carnarvon Road, Tsim Sha Tsui", "尖沙咀加拿分道33號9樓"],
  ),
  clinic(
    "kowloon",
    "2394 1100",
    ["Mong Kok Family Clinic", "旺角家庭診所"],
    ["3/F, 61 Argyle Street, Mong Kok", "旺角亞皆老街61號3樓"],
  ),
  clinic(
    "kowloon",
    "2759 1100",
    ["Kowloon Bay Medical Centre", "九龍灣醫務中心"],
    ["Shop 12, 5 Lam Wah Street, Kowloon Bay", "九龍灣臨華街5號12號舖"],
    untilSix,
  ),
  clinic(
    "territories",
    "2604 1100",
    ["Sha Tin Doctors", "沙田醫務所"],
    ["Level 3, 2 Centre Street, Sha Tin", "沙田正街2號3樓"],
  ),
  clinic(
    "territories",
    "2412 1100",
    ["Tsuen Wan Clinic", "荃灣診所"],
    ["1/F, 40 Sha Tsui Road, Tsuen Wan", "荃灣沙咀道40號1樓"],
  ),
  clinic(
    "macau",
    "2832 1100",
    ["Praia Grande Clinic", "南灣診所"],
    ["4/F, 101 Praia Grande, Macau", "澳門南灣大馬路101號4樓"],
    untilOne,
  ),
  clinic(
    "macau",
    "2888 1100",
    ["Taipa Medical Centre", "氹仔醫務中心"],
    ["Ground floor, 18 Rua de Braganca, Taipa", "氹仔布拉干薩街18號地下"],
  ),
  clinic(
    "macau",
    "2856 1100",
    ["Areia Preta Clinic", "黑沙環診所"],
    ["2/F, 7 Avenida do Hipodromo, Macau", "澳門馬場大馬路7號2樓"],
  ),
  clinic(
    "macau",
    "2871 1100",
    ["Nam Van Doctors", "南灣湖醫務所"],
    ["6/F, 30 Avenida Panoramica, Macau", "澳門南灣湖景大馬路30號6樓"],
  ),
  clinic(
    "macau",
    "2887 1100",
    ["Coloane Clinic", "路環診所"],
    ["Ground floor, 3 Largo do Presidente, Coloane", "路環恩尼斯前地3號地下"],
    untilOne,
  ),
];

/** Returns true for customers with a phone number in Macau. Customers see a doctor on their own side of the border. */
export const isInMacau = (customer: Customer | undefined): boolean => customer?.profile.mobileCountryCode === "853";
