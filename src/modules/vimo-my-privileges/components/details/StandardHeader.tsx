// The top of a partner's page: the partner, and the button that opens their service.
import { delay } from "es-toolkit/promise/delay";
import { useRef } from "react";
import { View } from "react-native";
import { useSelector } from "react-redux";
import type { RootState } from "@/framework/state";
import { AssetPicture } from "@/src/components/AssetPicture";
import type { ConfiguredLink } from "@/src/shared/offers/privilegesTypes";
import { getAuthTokenPayload, getEHubAuthTokenParamName } from "@/src/shared/partners/selectors";
import { JovAdvText, JovText } from "@/vimo-mobile-stylesheet/app/JovText";
import { JovTouchableOpacity } from "@/vimo-mobile-stylesheet/app/jovTouchables";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { VimoIcon } from "@/vimo-mobile-stylesheet/VimoIcon";
import * as read from "../../privilegesSelectors";
import { JovScrollTo } from "../scrollAnchors";
import { iconMarginRight, iconWidth } from "./blockStyles";
import type { DetailsPage } from "./page";

const MIN_PRESS_INTERVAL_MS = 2000;

/** Adds the customer's token for this partner to the link, so that the partner's site recognises the customer. */
function addTokenToLink(link: ConfiguredLink, page: DetailsPage, requestBody: string): ConfiguredLink {
  if (typeof link === "string") return link;
  const ticket = requestBody ? { requestBody } : {};
  const names = { moduleTitle: read.getTitle(page.source), moduleName: page.moduleName };
  return { ...link, query: { ...link.query, ...ticket, ...names } };
}

/** Returns "<name>=<token>", or "" until the partner's token has loaded. */
function usePartnerToken(moduleName: string): string {
  return useSelector((state: RootState) => {
    const name = getEHubAuthTokenParamName(state, moduleName);
    const token = getAuthTokenPayload(state, moduleName);
    return name && token ? `${name}=${token}` : "";
  });
}

function CtaButton({ page, label }: { page: DetailsPage; label: string }) {
  const ticket = usePartnerToken(page.moduleName);
  const isLocked = useRef(false);
  const anchor = read.getCtaBtnOnPressSectionAnchor(page.source);

  const clickCtaBtnHandler = () => {
    if (isLocked.current) return;
    isLocked.current = true;
    delay(MIN_PRESS_INTERVAL_MS).then(() => {
      isLocked.current = false;
    });
    page.tag("trackEvent", "Services CTA", label);
    if (anchor) return;
    page.openSecret(addTokenToLink(read.getDeepLink(page.source), page, ticket));
  };

  const props = { style: styles.button, gaEnabled: true, gaText: label, onPress: clickCtaBtnHandler };
  const text = <JovText style={styles.label}>{label.toUpperCase()}</JovText>;
  return anchor ? (
    <JovScrollTo {...props} target={anchor}>
      {text}
    </JovScrollTo>
  ) : (
    <JovTouchableOpacity {...props}>{text}</JovTouchableOpacity>
  );
}

export function StandardHeader({ page }: { page: DetailsPage }) {
  const { source } = page;
  const iconKey = read.getIconKey(source);
  const icon = read.getIcon(source);
  const subTitle = read.getSubTitle(source);
  const category = read.getCategory(source);
  const ctaBtnLabel = read.getCtaBtnLabel(source);
  const openingHours = read.getOpeningHours(source);
  return (
    <View style={styles.header}>
      {iconKey ? <VimoIcon iconKey={iconKey} width={iconWidth} height={iconWidth} style={styles.icon} /> : null}
      {!iconKey && icon ? <AssetPicture name={icon} style={styles.icon} /> : null}
      <View style={styles.texts}>
        <JovText style={styles.title} accessibilityRole="header">
          {read.getTitle(source)}
        </JovText>
        {subTitle ? <JovText style={styles.subTitle}>{subTitle}</JovText> : null}
        {category ? <JovText style={styles.category}>{category}</JovText> : null}
        {ctaBtnLabel ? <CtaButton page={page} label={ctaBtnLabel} /> : null}
        {openingHours ? <JovAdvText style={styles.subTitle}>{openingHours}</JovAdvText> : null}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: "row", paddingTop: 16 },
  icon: { width: iconWidth, height: iconWidth, marginRight: iconMarginRight },
  texts: { flex: 1 },
  title: { fontSize: 24, lineHeight: 30, fontWeight: "600", color: "#333333" },
  subTitle: { marginTop: 4, fontSize: 14, lineHeight: 20, color: "#333333" },
  category: { marginTop: 4, fontSize: 14, lineHeight: 20, color: "$vimoAppColor" },
  button: {
    alignSelf: "flex-start",
    marginVertical: 12,
    paddingVertical: 10,
    paddingHorizontal: 20,
    borderRadius: 20,
    backgroundColor: "$vimoAppColor",
  },
  label: { fontSize: 12, lineHeight: 18, fontWeight: "600", color: "$white" },
});
