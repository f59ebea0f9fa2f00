// The UI kit's colours. Texts in `grey` 400 to 600, `secondary` and `icon.blue` are readable on white and on the light
// `support3` backgrounds. `primary` 600 is dark enough for white and `grey` 400 on top of it.
export const VimoTheme = {
  white: "#ffffff",
  primary: "#494df4",
  transparent: "transparent",
  error: "#c91432",
  color: { white: "#ffffff", black: "#000000" },
  icon: { blue: "#494df4" },
  "jov-red": "#ff1721",
  "jov-blue": "#00008f",
  Palette: {
    primary: { 600: "#00004d" },
    secondary: { 400: "#ce1d00" },
    support3: { 100: "#f1f9f5", 200: "#e2f3eb", 400: "#cfeade" },
    grey: {
      100: "#fafafa",
      120: "#f0f0f0",
      140: "#e5e5e5",
      300: "#cccccc",
      400: "#767676",
      500: "#6d6d6d",
      600: "#666666",
    },
  },
} as const;
