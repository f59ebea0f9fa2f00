// The icons of the sample tabs, as pictures without a colour. The tab bar colours them.
const icon = (path: string) => {
  const drawing = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24 24"><path d="${path}"/></svg>`;
  return { uri: `data:image/svg+xml,${encodeURIComponent(drawing)}` };
};

export const tabIcons = {
  home: icon("M12 4 3 11.500l1.300 1.500L5.500 12v8h5v-5.500h3V20h5v-8l1.200 1 1.300-1.500z"),
  cover: icon("M12 3 5 5.800V11c0 4.700 3 8.600 7 10 4-1.400 7-5.300 7-10V5.800z"),
  settings: icon("M12 4a4 4 0 1 1 0 8 4 4 0 0 1 0-8zM4.500 20c0-4 3.400-6.500 7.500-6.500s7.500 2.500 7.500 6.500z"),
};
