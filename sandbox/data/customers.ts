// The insurer's customers. Data that only one service needs is in that service's file.
import type { YesNo } from "./configuration";
import * as policies from "./policies";
import type { Policy } from "./policy";

export interface Customer {
  /** The customer's id in all of the insurer's systems. */
  jovId: string;
  /**
   * The name that the customer signs in with: a user name, an e-mail address, or a phone number with its country code.
   */
  loginId: string;
  password: string;
  profile: Profile;
  policies: readonly Policy[];
  /** The services that the customer may use, in the order of their icons. */
  features: readonly string[];
  /**
   * Tags that select the customer's content: `profileCMS` for offers and banners, `servicingProfile` for quick links
   * and tutorials.
   */
  profileCMS?: readonly string[];
  servicingProfile?: readonly string[];
  /** Sees all pop-ups that the home screen and a policy's page can show, apart from the welcome for new customers. */
  hasAllPopUps?: boolean;
  insuredPopUpFlag?: YesNo;
  ecommEligibleFlag?: YesNo;
  hasAcceptedTerms?: boolean;
  /** The reason code with which the configuration service refuses the customer. */
  refusal?: string;
}

interface Profile {
  englishName?: string;
  gender: "M" | "F";
  dateOfBirth: string;
  email: string[];
  mdmId: string;
  mobileCountryCode: string;
  mobileNo: string[];
  address: string;
}

const PASSWORD = "Harbour-2047";

/** Has many kinds of policies and nearly all services. Many of the services are marked as new. */
export const chanTaiMan: Customer = {
  jovId: "JOV1000001",
  loginId: "taiman.chan@example.com",
  password: PASSWORD,
  hasAcceptedTerms: true,
  profile: {
    englishName: "Chan Tai Man",
    gender: "M",
    dateOfBirth: "1984-06-12",
    email: ["taiman.chan@example.com"],
    mdmId: "MDM7700001",
    mobileCountryCode: "852",
    mobileNo: ["51234567"],
    address: "Flat 8C, 88 Argyle Street, Mong Kok",
  },
  policies: policies.policiesOfChanTaiMan,
  features: [
    "mypolicy",
    "claimsubmit",
    "mycards",
    "viewleaflet",
    "policyrenewal",
    "myagents",
    "webinar",
    "wellnessplans",
    "seeadoctor",
    "secondopinion",
    "mindhealth",
    "healthcheck",
    "nursehotline",
    "maternitycare",
    "videoconsultation",
    "mywellness",
    "mychallenge",
    "stepbonus",
    "sleepcoach",
    "healthterms",
    "hotlines",
    "claimguide",
    "invitefriends",
    "myclinic",
    "findclinic",
    "luckydraw",
    "wellnesscard",
    "lumora",
    ...["meditation", "moodgym", "theratalk", "healthprogramme", "oxfordvr", "stresscareDISABLED"],
    ...["stories", "quietminutes", "mindcourseDISABLED"],
  ],
  profileCMS: ["EB-Whitelist", "LIFE", "PNC"],
  servicingProfile: ["EB-Whitelist"],
};

/** Has just registered, and has no policy yet. */
export const wongKaYan: Customer = {
  jovId: "JOV1000002",
  loginId: "wong.kayan",
  password: PASSWORD,
  profile: {
    gender: "F",
    dateOfBirth: "1996-01-30",
    email: ["kayan.wong@example.com"],
    mdmId: "MDM7700002",
    mobileCountryCode: "853",
    mobileNo: ["66123456"],
    address: "Flat 3A, 12 Rua do Campo, Macau",
  },
  policies: [],
  features: ["addpolicy", "webinar", "hotlines"],
};

/** Can't use the app: her account is suspended. */
export const leeSiuMing: Customer = {
  jovId: "JOV1000003",
  loginId: "lee.siuming",
  password: PASSWORD,
  profile: {
    englishName: "Lee Siu Ming",
    gender: "F",
    dateOfBirth: "1979-11-03",
    email: ["siuming.lee@example.com"],
    mdmId: "MDM7700003",
    mobileCountryCode: "852",
    mobileNo: ["61234567"],
    address: "Flat 21F, 5 Wan Chai Road, Wan Chai",
  },
  policies: [],
  features: [],
  refusal: "ACCOUNT_SUSPENDED",
};

/** All his policies have lapsed. */
export const lamChiWai: Customer = {
  jovId: "JOV1000004",
  loginId: "85292345678",
  password: PASSWORD,
  hasAcceptedTerms: true,
  profile: {
    englishName: "Lam Chi Wai",
    gender: "M",
    dateOfBirth: "1958-03-21",
    email: ["chiwai.lam@example.com"],
    mdmId: "MDM7700004",
    mobileCountryCode: "852",
    mobileNo: ["92345678"],
    address: "1/F, 40 Bulkeley Street, Hung Hom",
  },
  policies: policies.policiesOfLamChiWai,
  features: ["mypolicy", "claimsubmit", "myagents"],
  profileCMS: ["FORMER"],
};

/** Is insured through her employer in Macau, together with her family. */
export const hoSukYi: Customer = {
  jovId: "JOV1000005",
  loginId: "85366234567",
  password: PASSWORD,
  hasAcceptedTerms: true,
  profile: {
    englishName: "Ho Suk Yi",
    gender: "F",
    dateOfBirth: "1989-09-08",
    email: ["sukyi.ho@example.com"],
    mdmId: "MDM7700005",
    mobileCountryCode: "853",
    mobileNo: ["66234567"],
    address: "Flat 6D, 25 Avenida de Horta e Costa, Macau",
  },
  policies: policies.policiesOfHoSukYi,
  features: [
    "mypolicy",
    "claimsubmit",
    "mycards",
    "seeadoctor",
    "mindhealth",
    "nursehotline",
    "findclinic",
    "meditation",
    "theratalk",
    "moodgymDISABLED",
    "mywellness",
    "mychallenge",
  ],
  profileCMS: ["EB-General"],
};

/** Has 500 policies. The app must be as fast for him as for the others. */
export const ngWaiKeung: Customer = {
  jovId: "JOV1000006",
  loginId: "waikeung.ng@example.com",
  password: PASSWORD,
  hasAcceptedTerms: true,
  profile: {
    englishName: "Ng Wai Keung",
    gender: "M",
    dateOfBirth: "1971-12-17",
    email: ["waikeung.ng@example.com"],
    mdmId: "MDM7700006",
    mobileCountryCode: "852",
    mobileNo: ["93456789"],
    address: "House 9, 3 Castle Peak Road, Tuen Mun",
  },
  policies: policies.policiesOfNgWaiKeung,
  features: [
    "mypolicy",
    "claimsubmit",
    "viewleaflet",
    "policyrenewal",
    "myagents",
    "healthcheck",
    "nursehotline",
    "mywellness",
    "stepbonus",
  ],
  profileCMS: ["LIFE", "PNC"],
};

/** Has to close a dozen pop-ups before she can use the home screen. */
export const yipPuiShan: Customer = {
  jovId: "JOV1000007",
  loginId: "puishan.yip@example.com",
  password: PASSWORD,
  hasAcceptedTerms: true,
  hasAllPopUps: true,
  profile: {
    englishName: "Yip Pui Shan",
    gender: "F",
    dateOfBirth: "1992-04-25",
    email: ["puishan.yip@example.com"],
    mdmId: "MDM7700007",
    mobileCountryCode: "852",
    mobileNo: ["94567890"],
    address: "Flat 15B, 18 Pai Tau Street, Sha Tin",
  },
  policies: policies.policiesOfYipPuiShan,
  features: [
    "mypolicy",
    "claimsubmit",
    "mycards",
    "viewleaflet",
    "myagents",
    "healthcheck",
    "nursehotline",
    "findclinic",
    "mywellness",
    "stepbonus",
  ],
  insuredPopUpFlag: "Y",
  ecommEligibleFlag: "Y",
  profileCMS: ["LIFE", "EB-Pilot"],
  servicingProfile: ["EB-Whitelist"],
};

export const customers: readonly Customer[] = [
  chanTaiMan,
  wongKaYan,
  leeSiuMing,
  lamChiWai,
  hoSukYi,
  ngWaiKeung,
  yipPuiShan,
];

export const customerById = (jovId: string): Customer | undefined =>
  customers.find((customer) => customer.jovId === jovId);
