// The variables that all style sheets can use, such as "$white" and "$unit".
import type { Size } from "@/platform/device/os";

/**
 * Both comparisons are strict, so a length equal to a limit gets the larger factor. With the
 * limits 375 and 320, a length of 375 gives 1, 374 and 320 give 0.875, and 319 gives 0.75. The
 * smallest limit must be tested first, because a length below it is also below the other one.
 */
const ratio = (length: number, small: number, smallest: number) =>
  length < smallest ? 0.75 : length < small ? 0.875 : 1;

/**
 * The values are computed once from the given size, so another size needs another call.
 */
export function styleVariables({ width, height }: Size) {
  // Needed twice, for `$ratioX` and for `$unit`, which is 16 at a width of 375, 14 at 360 and 12
  // at 300.
  const ratioX = ratio(width, 375, 320);
  return {
    $deviceWdith: width,
    $deviceHeight: height,
    $ratioX: ratioX,
    $ratioY: ratio(height, 568, 480),
    $unit: 16 * ratioX,

    $white: "#fff",
    $black: "#000",
    $gray: "#ccc",
    $lightGray: "#f0f0f0",
    $darkGray: "#888",
    $borderColor: "#e2e2e2",
    $frameColor: "#f0f0f0",
    $redDotColor: "#ff1721",
    $fontFamilyRegular: "SourceSansPro-Regular",
    $fontFamilyBold: "SourceSansPro-SemiBold",

    $fontSizeDisplay: 40,
    $fontWeightDisplay: "bold",
    $fontSizeH1: 30,
    $fontWeightH1: "bold",
    $fontSizeH2: 24,
    $fontWeightH2: "bold",
    $fontSizeH3: 20,
    $fontWeightH3: "bold",
    $fontSizeBodyText3: 18,
    $fontWeightBodyText3: "normal",
    $fontSizeBodyText2: 16,
    $fontWeightBodyText2: "normal",
    $fontSizeBodyText1: 14,
    $fontWeightBodyText1: "normal",
    $fontSizeCellTitle: 14,
    $fontWeightCellTitle: "bold",
    $fontSizeCaption2: 12,
    $fontWeightCaption2: "bold",
    $fontSizeCaption1: 12,
    $fontWeightCaption1: "normal",

    $bgColorCellTitle: "#F5F5F5",
    $colorCellTitle: "#5F5F5F",
    $buttonColorActive: "#00008F",
    $buttonColorInactive: "#999999",
    $textColor: "#333333",
    $textColorButton: "#00008F",
    $textColorCaption: "#999999",
    $textColorCellTitle: "#00008F",
    $titleBarColor: "#00008F",
    $categoryColor: "#00ADC6",
    $categoryItemColor: "#0097A7",
    $categoryBorderColor: "#fff",
    $grayBorderColor: "#CCCCCC",
    $agentTitleColor: "#168dc5",
    $agentTitleBorderColor: "#fff",
    $androidNavBarHeight: 0,
    $androidTabBarHeight: 50,
    $vimoAppColor: "#494df4",
    $warmGrey: "#a3a3a3",
    $purpleishBlue: "#494df4",
    $healthCardCategoryColor: "#696869",
    $errortextColor: "#c91432",
  } as const;
}

/**
 * Follows the object above, so a new variable needs no second entry. `as const` keeps exact types,
 * such as "bold" instead of string.
 */
export type StyleVariables = ReturnType<typeof styleVariables>;
