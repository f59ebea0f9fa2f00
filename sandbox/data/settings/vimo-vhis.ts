/** There are none for Macau. */
const leaflets = { LHK: "trellan-plan", CORVEL_LHK: "corvel-plan" };

export const vhisSettings = (origin: string) => {
  const address = (name: string) => `${origin}/api/public/documents/${name}.pdf`;
  return {
    leafletUrl: Object.fromEntries(
      Object.entries(leaflets).map(([key, name]) => [key, { en: address(`${name}-en`), zh: address(`${name}-zh`) }]),
    ),
  };
};
