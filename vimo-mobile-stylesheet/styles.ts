// The colours, font sizes and fonts of the UI kit's texts.
import { VimoTheme } from "./VimoTheme";

/**
 * `gray` and `grey` aren't interchangeable: the first is listed here, the second is the theme's
 * palette. `as const` keeps the literal types, so a misspelt key fails to compile.
 */
export const styles = {
  colors: {
    white: "#ffffff",
    mineShaft: "#333333",
    indigo: { 300: "#494df4" },
    primary: { 300: "#494df4" },
    gray: { 700: "#999999", 900: "#5f5f5f" },
    grey: VimoTheme.Palette.grey,
    text: { normal: "#333333", error: "#c91432" },
    background: { default: "#ffffff" },
  },
  fontSizes: { caption: 12, bodySmall: 14, body: 16, title: 20, pageTitle: 24 },
  fontFamilies: {
    SourceSansPro: { normal: "SourceSansPro-Regular", 600: "SourceSansPro-SemiBold", 700: "SourceSansPro-Bold" },
  },
} as const;
