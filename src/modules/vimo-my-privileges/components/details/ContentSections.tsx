// Sections with the partner's own content: texts, services to choose from, and plans to buy.
import { View } from "react-native";
import { resolveMultiLangStringByLang } from "@/net/multiLanguage";
import type { PrivilegesContentSection, ServiceSection as Services } from "@/src/shared/offers/privilegesTypes";
import { AlertBox } from "@/vimo-mobile-stylesheet/AlertBox";
import { JovText } from "@/vimo-mobile-stylesheet/app/JovText";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { getContentSections } from "../../privilegesSelectors";
import { BuyPlanCard } from "../BuyPlanCard";
import { JovScrollTarget } from "../scrollAnchors";
import { BlockTitle } from "./BlockTitle";
import { blockStyles, containerPadding } from "./blockStyles";
import { type Dropdown, DropdownSection } from "./DropdownSection";
import { HtmlBlock } from "./HtmlBlock";
import { OptionCards } from "./OptionCards";
import type { DetailsPage } from "./page";

/**
 * The dropdown state belongs to the caller. It is handed down unchanged until it reaches
 * DropdownSection.
 */
interface Props {
  page: DetailsPage;
  dropdown: Dropdown;
}

/**
 * Shows the partner's text above the services as cards. A card finds its pop-up by comparing the
 * ids of service and pop-up; if none matches, it gets undefined. Missing lists count as empty, so
 * a section may consist of a text alone.
 */
function ServiceSection({ section, page, name }: { section: Services; page: DetailsPage; name: string }) {
  const { desc, services = [], popups = [] } = section;
  return (
    <View style={styles.part}>
      <HtmlBlock html={desc} language={page.source.language} />
      <OptionCards
        page={page}
        options={services}
        popupOf={({ id }) => popups.find((popup) => popup.id === id)}
        sectionName={name}
      />
      <View style={styles.divider} />
    </View>
  );
}

/**
 * Draws whatever is configured in a fixed order: title, alert, subtitle, services, text, plan,
 * dropdown. The side padding is on the single parts and not on the section, because
 * DropdownSection brings its own, and its scrolling row needs a different one from the rest. The
 * anchor name lets the section be the target of a scroll.
 */
function Section({ section, page, dropdown }: Props & { section: PrivilegesContentSection }) {
  const text = (value: PrivilegesContentSection["title"]) => resolveMultiLangStringByLang(value, page.source.language);
  const { subTitle, serviceSection, buyPlanSection, dropdownSection } = section;
  // The cards and the dropdown get the English subtitle whatever the page's language is, so the
  // name in analytics does not change with it. { en: "Dental" } gives "Dental"; a plain string or
  // a missing subtitle gives an empty name.
  const name = (typeof subTitle === "object" && subTitle.en) || "";
  return (
    <JovScrollTarget name={section.anchorName} style={blockStyles.block}>
      <View style={styles.part}>
        {section.title ? <BlockTitle>{text(section.title)}</BlockTitle> : null}
        {section.alertBox ? <AlertBox message={text(section.alertBox)} iconKey="functional/alert" /> : null}
        {subTitle ? (
          <JovText style={[blockStyles.subTitle, section.alertBox ? styles.belowAlert : null]}>
            {text(subTitle)}
          </JovText>
        ) : null}
      </View>
      {serviceSection ? <ServiceSection section={serviceSection} page={page} name={name} /> : null}
      <View style={styles.part}>
        <HtmlBlock html={section.desc} language={page.source.language} />
      </View>
      {buyPlanSection ? <BuyPlanCard option={buyPlanSection} language={page.source.language} /> : null}
      {dropdownSection ? (
        <DropdownSection section={dropdownSection} page={page} name={name} dropdown={dropdown} />
      ) : null}
    </JovScrollTarget>
  );
}

/**
 * Returns the array itself without a wrapper, so with no sections configured nothing is rendered.
 */
export function ContentSections({ page, dropdown }: Props) {
  return getContentSections(page.source).map((section, index) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: many sections have no id, and their order never changes
    <Section key={index} section={section} page={page} dropdown={dropdown} />
  ));
}

const styles = StyleSheet.create({
  part: { paddingHorizontal: containerPadding },
  belowAlert: { marginTop: 12 },
  divider: { height: 1, marginTop: 16, backgroundColor: "#e5e5e5" },
});
