/** The code of the company that issues policies in Macau. */
const MACAU_POLICY_CODE = "5";

export const isMacau = (companyCode: string | undefined): boolean => companyCode === MACAU_POLICY_CODE;

/** Returns the currency to show before amounts. Amounts are never converted. */
export const currencyOf = (companyCode: string | undefined): "MOP" | "HKD" => (isMacau(companyCode) ? "MOP" : "HKD");
