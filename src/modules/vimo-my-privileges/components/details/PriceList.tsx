// Price lists, which open in the document viewer.
import { View } from "react-native";
import { emptyList } from "@/framework/empty";
import { store } from "@/framework/store/storeIndex";
import { getIsUnlocked } from "@/framework/system/systemSelectors";
import { markHandled } from "@/platform/markHandled";
import { openPageDocument } from "@/src/shared/webPages/container/pageDocument";
import { JovText } from "@/vimo-mobile-stylesheet/app/JovText";
import { JovTouchableOpacity } from "@/vimo-mobile-stylesheet/app/jovTouchables";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import * as read from "../../privilegesSelectors";
import { PrivilegesPicture } from "../PrivilegesPicture";
import { BlockTitle } from "./BlockTitle";
import { blockStyles } from "./blockStyles";
import { type DetailsPage, SERVICES_INTRODUCTION } from "./page";

/**
 * Needs both a title and a description; without either, the lists are not shown at all.
 */
export function PriceList({ page }: { page: DetailsPage }) {
  const { source } = page;
  const title = read.getPriceListTitle(source);
  const description = read.getPriceListDesc(source);
  if (!title || !description) return null;

  const lists = read.getPriceLists(source);
  // The configuration can name several lists or a single label with a link. The single one is
  // wrapped in the same shape, so both take the same path below, and it is used only if the array
  // is empty.
  const only = { label: read.getPriceListLabel(source), link: read.getPriceListLink(source) };
  // Reports the press first and then opens the document. The store is read at this moment and not
  // during rendering, so hasCustomer reflects whether the app is unlocked when the customer
  // presses.
  const open = (label: string, link: string) => {
    page.tag("trackEvent", SERVICES_INTRODUCTION, label);
    markHandled(openPageDocument(link, { encoded: emptyList, hasCustomer: getIsUnlocked(store.getState()) }));
  };
  // The key joins label and link, so two lists with the same label but different documents stay
  // apart.
  return (
    <View style={blockStyles.block}>
      <BlockTitle>{title}</BlockTitle>
      <JovText style={blockStyles.text}>{description}</JovText>
      {(lists.length > 0 ? lists : [only]).map(({ label, link }) => (
        <JovTouchableOpacity
          key={`${label} ${link}`}
          style={[blockStyles.row, styles.entry]}
          gaEnabled
          gaText={label}
          onPress={() => open(label, link)}
        >
          <PrivilegesPicture name="/images/icon-document.png" style={styles.icon} />
          <JovText style={[blockStyles.link, styles.label]}>{label}</JovText>
        </JovTouchableOpacity>
      ))}
    </View>
  );
}

/**
 * With flex: 1 a long label wraps beside the icon and does not push past the edge.
 */
const styles = StyleSheet.create({
  entry: { paddingTop: 12 },
  icon: { width: 16, height: 16, marginRight: 8 },
  label: { flex: 1 },
});
