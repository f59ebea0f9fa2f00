// Services to choose from: a dropdown with the services of the chosen kind, or a row with all of them.
import { ScrollView, type ScrollViewProps, View } from "react-native";
import { type MultiLanguageText, resolveMultiLangStringByLang } from "@/net/multiLanguage";
import { ChoiceField } from "@/src/components/ChoiceField";
import type { DropdownSection as Section } from "@/src/shared/offers/privilegesTypes";
import { JovText } from "@/vimo-mobile-stylesheet/app/JovText";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { PrivilegesPicture } from "../PrivilegesPicture";
import { blockStyles, containerPadding } from "./blockStyles";
import { HtmlBlock } from "./HtmlBlock";
import { OptionCards } from "./OptionCards";
import type { DetailsPage } from "./page";

/**
 * Shared by all dropdown sections of a page: the selected kind of service, and the handler that reports to analytics
 * how far the customer scrolls in the rows.
 */
export interface Dropdown {
  /**
   * Holds a value and not a label: the value of an item after it was resolved in the page's
   * language. Choice uses it both to mark the chosen item and to filter the results, so the values
   * of the results must be written the same way.
   */
  selectedSubFeature: string;
  siaDropdownChangeHandler(value: string): void;
  handleHorizontalScroll: ScrollViewProps["onScroll"];
}

interface Props {
  section: Section;
  page: DetailsPage;
  /** The section's name in analytics. */
  name: string;
  dropdown: Dropdown;
}

/**
 * The form with a dropdown. Choosing an item calls the shared handler; the new selection then
 * comes back through the props and filters the cards again. Nothing is kept in this component.
 */
function Choice({ section, page, name, dropdown }: Props) {
  const text = (value?: MultiLanguageText) => resolveMultiLangStringByLang(value, page.source.language);
  const { option = [], optionPopups = [], optionResults = [], empty } = section;
  const { selectedSubFeature, siaDropdownChangeHandler } = dropdown;
  // A result may belong to several kinds: one whose value includes both "eye" and "skin" appears
  // for either choice. A result without a value is never shown.
  const results = optionResults.filter(({ value }) => value?.includes(selectedSubFeature));
  // The field needs a title and at least one item, and the result title needs at least one result.
  // If nothing matches the selection, the icon and the tip take the place of the cards.
  return (
    <View style={styles.section}>
      {section.title && option.length > 0 ? (
        <>
          <JovText style={blockStyles.subTitle}>{text(section.title)}</JovText>
          <ChoiceField
            aria-label={text(section.title)}
            items={option.map(({ item, value }) => ({ label: text(item), value: text(value) }))}
            value={selectedSubFeature}
            onChoose={siaDropdownChangeHandler}
          />
        </>
      ) : null}
      {section.resultTitle && results.length > 0 ? (
        <JovText style={blockStyles.subTitle}>{text(section.resultTitle)}</JovText>
      ) : null}
      <HtmlBlock html={section.desc} language={page.source.language} />
      {results.length > 0 ? (
        <OptionCards
          page={page}
          options={results}
          popupOf={({ id }) => optionPopups.find(({ optionId }) => optionId === id)}
          sectionName={name}
        />
      ) : (
        <View style={styles.empty}>
          {empty?.tipIcon ? <PrivilegesPicture name={text(empty.tipIcon)} style={styles.tipIcon} /> : null}
          <JovText style={styles.tip}>{text(empty?.tip)}</JovText>
        </View>
      )}
    </View>
  );
}

/**
 * Picks one of two forms by whether the section has options. An empty list still counts as having
 * them and leads to Choice, which then leaves out the field.
 */
export function DropdownSection(props: Props) {
  const { section, page, name, dropdown } = props;
  if (section.option) return <Choice {...props} />;
  // Without options there is nothing to filter by, so the row shows all results. Pop-ups are
  // matched by their optionId, as in Choice, and not by an id of their own.
  const { optionPopups = [], optionResults = [], isOptionHorizontal } = section;
  // A throttle of 16 ms allows about one scroll event per frame at 60 frames a second, enough for
  // the handler to follow how far the row has moved. The scrollView flag makes OptionCards use a
  // single row that does not wrap, which the horizontal scrolling depends on.
  return (
    <ScrollView
      horizontal
      bounces={false}
      overScrollMode="never"
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={16}
      onScroll={dropdown.handleHorizontalScroll}
      contentContainerStyle={styles.row}
    >
      <OptionCards
        page={page}
        options={optionResults}
        popupOf={({ id }) => optionPopups.find(({ optionId }) => optionId === id)}
        sectionName={name}
        scrollView
        isOptionHorizontal={isOptionHorizontal}
      />
    </ScrollView>
  );
}

/**
 * The row has its padding on the content and not on the ScrollView, so the cards can slide through
 * to the edge of the screen.
 */
const styles = StyleSheet.create({
  section: { paddingHorizontal: containerPadding, paddingTop: 16, gap: 8 },
  row: { paddingLeft: containerPadding, paddingVertical: 12 },
  empty: { alignItems: "center", padding: 24 },
  tipIcon: { width: 32, height: 32 },
  tip: { marginTop: 8, fontSize: 16, lineHeight: 22, textAlign: "center", color: "#333333" },
});
