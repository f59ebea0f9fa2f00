/** An amount in the making: at most one point, and two digits behind it. */
const AMOUNT = /^(\d+\.?\d{0,2})?$/;

export const isAmount = (text: string): boolean => AMOUNT.test(text);

/** With commas between the thousands. */
export function grouped(amount: number): string {
  const [whole = "", ...cents] = String(amount).split(".");
  return [whole.replace(/\B(?=(\d{3})+$)/g, ","), ...cents].join(".");
}
