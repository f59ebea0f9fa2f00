/*
 * Lays out options as cards, either in pairs that wrap or in one row for a caller that scrolls
 * sideways. The caller supplies popupOf because pop-ups are matched by different fields in
 * different sections. Each card also gets its index and the whole list.
 */
import { View } from "react-native";
import type { OptionCard, OptionPopup } from "@/src/shared/offers/privilegesTypes";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { DiseasePreventionCard, getPairMargin } from "../DiseasePreventionCard";
import { containerPadding } from "./blockStyles";
import type { DetailsPage } from "./page";

interface Props {
  page: DetailsPage;
  options: readonly OptionCard[];
  /** Returns the pop-up that explains the option. */
  popupOf(option: OptionCard): OptionPopup | undefined;
  sectionName: string;
  /** True if the cards are in a row that scrolls, and not in pairs. */
  scrollView?: boolean;
  isOptionHorizontal?: boolean;
}

/**
 * The pairs subtract containerPadding because the callers' containers already apply it: with a
 * pair margin of 24 and a padding of 16, 8 are added here. sectionName and isOptionHorizontal
 * reach the cards through rest.
 */
export function OptionCards({ page, options, popupOf, scrollView, ...rest }: Props) {
  return (
    <View style={scrollView ? styles.row : [styles.pairs, { paddingLeft: getPairMargin() - containerPadding }]}>
      {options.map((option, index) => (
        <DiseasePreventionCard
          key={option.id ?? index}
          {...rest}
          scrollView={scrollView}
          option={option}
          popup={popupOf(option)}
          index={index}
          cards={options}
          screendId={`${page.screenId}/${page.moduleName}`}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row" },
  pairs: { flexDirection: "row", flexWrap: "wrap", paddingTop: 12 },
});
