// The insurer's customers.

export interface Customer {
  /** The customer's id in all systems. */
  jovId: string;
  /** The name to sign in with. */
  loginId: string;
  password: string;
  /** What the insurer's other systems know of the customer. */
  record?: CustomerRecord;
  hasAcceptedTerms?: boolean;
  /** Why the app's services refuse the customer. */
  refusal?: string;
}

export interface CustomerRecord {
  profile: Profile[];
  lobs: string[];
  features: string[];
  policies: Policy[];
  zestraFlag?: string;
  insuredPopUpFlag?: YesNo;
  ecommEligibleFlag?: YesNo;
  /** Tags by which content is chosen. */
  profileCMS?: string[];
  servicingProfile?: string[];
}

interface Profile {
  englishName: string;
  gender: string;
  dateOfBirth: string;
  email: string[];
  mdmId: string;
  mobileCountryCode: string;
  mobileNo: string[];
}

interface Policy {
  policyNumber: string;
  entityCode: string;
  policyCategory: string;
  isLapsedPolicy: YesNo;
  isInsuredFlag: YesNo;
  isOwnIsuredFlag: YesNo;
}

type YesNo = "Y" | "N";

const policy = (policyNumber: string, entityCode: string, policyCategory: string): Policy => ({
  policyNumber,
  entityCode,
  policyCategory,
  isLapsedPolicy: "N",
  isInsuredFlag: "Y",
  isOwnIsuredFlag: "Y",
});

const PASSWORD = "Harbour-2047";

/** Has everything, and has accepted the terms. */
export const chanTaiMan: Customer = {
  jovId: "JOV1000001",
  loginId: "chan.taiman",
  password: PASSWORD,
  hasAcceptedTerms: true,
  record: {
    profile: [
      {
        englishName: "Chan Tai Man",
        gender: "M",
        dateOfBirth: "1984-06-12",
        email: ["taiman.chan@example.com"],
        mdmId: "MDM7700001",
        mobileCountryCode: "852",
        mobileNo: ["51234567"],
      },
    ],
    lobs: ["DOD", "LIFE", "PNC"],
    features: ["mypolicy", "claims", "e-health-card"],
    policies: [
      policy("EB00012345", "DOD", "MEDICAL"),
      policy("501-2345678", "LIFE", "SAVINGS"),
      policy("H0087654321", "PNC", "HOME"),
    ],
    insuredPopUpFlag: "N",
    ecommEligibleFlag: "Y",
    profileCMS: ["EB", "LIFE", "PNC"],
    servicingProfile: ["EB"],
  },
};

/** Has just registered. */
export const wongKaYan: Customer = {
  jovId: "JOV1000002",
  loginId: "wong.kayan",
  password: PASSWORD,
  record: {
    profile: [
      {
        englishName: "Wong Ka Yan",
        gender: "F",
        dateOfBirth: "1996-01-30",
        email: ["kayan.wong@example.com"],
        mdmId: "MDM7700002",
        mobileCountryCode: "853",
        mobileNo: ["66123456"],
      },
    ],
    lobs: [],
    features: [],
    policies: [],
  },
};

export const leeSiuMing: Customer = {
  jovId: "JOV1000003",
  loginId: "lee.siuming",
  password: PASSWORD,
  refusal: "ACCOUNT_SUSPENDED",
};

export const customers: readonly Customer[] = [chanTaiMan, wongKaYan, leeSiuMing];
