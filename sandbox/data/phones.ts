// The insurer's phone numbers, by purpose.

const phone = (country: "852" | "853", number: string) => ({
  number,
  /** The format of the app's settings. The app dials the country code, but doesn't show it. */
  withCode: `(${country}) ${number}`,
  link: `tel:+${country}${number.replace(" ", "")}`,
});

export const phones = {
  service: phone("852", "2519 0000"),
  macau: phone("853", "2878 0000"),
  groupMedical: phone("852", "2519 0010"),
  groupMedicalInMacau: phone("853", "2878 0010"),
  checkUps: phone("852", "2519 0055"),
  health: phone("852", "2519 0077"),
  homeAndCar: phone("852", "2519 0088"),
  nurses: phone("852", "2802 0000"),
};
