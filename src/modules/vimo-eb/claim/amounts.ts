/** Matches an amount while it's being typed, such as "12.": at most one point, and two digits after it. */
const AMOUNT = /^(\d+\.?\d{0,2})?$/;

export const isAmount = (text: string): boolean => AMOUNT.test(text);

/** Adds commas between the thousands. */
export function formatAmount(amount: number): string {
  const [whole = "", ...cents] = String(amount).split(".");
  return [whole.replace(/\B(?=(\d{3})+$)/g, ","), ...cents].join(".");
}
