// Writes the page's font rules. They name a Chinese system font for each weight: otherwise, browsers choose a thin one
// with Japanese characters.
const regular: string = require("@expo-google-fonts/source-sans-pro/SourceSansPro_400Regular.ttf");
const semibold: string = require("@expo-google-fonts/source-sans-pro/SourceSansPro_600SemiBold.ttf");
const bold: string = require("@expo-google-fonts/source-sans-pro/SourceSansPro_700Bold.ttf");

const CHINESE = "U+2E80-9FFF, U+F900-FAFF, U+FE30-FE4F, U+FF00-FFEF, U+20000-2FA1F";
const chineseRegular = "PingFangHK-Regular, NotoSansCJKhk-Regular, NotoSansHK-Regular, Microsoft JhengHei";
const chineseBold = "PingFangHK-Semibold, NotoSansCJKhk-Bold, NotoSansHK-Bold, Microsoft JhengHei Bold";

// The weights of faces that are bold already. If they didn't cover all weights, browsers would make bold text bolder.
const ALL = "100 900";
const faces = [
  { family: "SourceSansPro-Regular", weight: "400", file: regular, chinese: chineseRegular },
  { family: "SourceSansPro-Regular", weight: "700", file: bold, chinese: chineseBold },
  { family: "SourceSansPro-SemiBold", weight: ALL, file: semibold, chinese: chineseBold },
  { family: "SourceSansPro-Bold", weight: ALL, file: bold, chinese: chineseBold },
];

const rules = faces.flatMap(({ family, weight, file, chinese }) => {
  const face = `font-family: "${family}"; font-weight: ${weight}; font-display: swap`;
  const local = chinese.replace(/[^,]+/g, (name) => `local("${name.trim()}")`);
  return [
    `@font-face { ${face}; src: url("${file}"); }`,
    `@font-face { ${face}; src: ${local}; unicode-range: ${CHINESE}; }`,
  ];
});
const sheet = document.createElement("style");
sheet.textContent = rules.join("\n");
document.head.append(sheet);

export function setPageLanguage(language: string): void {
  document.documentElement.lang = language === "zh" ? "zh-Hant-HK" : language;
}
