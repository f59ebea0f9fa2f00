// A partner's details page in the hub, the feature that lists the customer's partner services. Its button opens the
// partner's site, with a token that identifies the customer.
import { useEffect } from "react";
import { ScrollView, View } from "react-native";
import { useDispatch, useSelector } from "react-redux";
import type { RootState } from "@/framework/state";
import { getLanguage } from "@/framework/system/getLanguage";
import { deepLinkFormat, type LinkTemplate } from "@/net/deepLinkFormat";
import { canOpenUrl } from "@/platform/links/links";
import { markHandled } from "@/platform/markHandled";
import { ConfiguredHtml } from "@/src/components/ConfiguredHtml";
import { openSecretLink } from "@/src/shared/links/openSecretLink";
import { JovText } from "@/vimo-mobile-stylesheet/app/JovText";
import { JovTouchableOpacity } from "@/vimo-mobile-stylesheet/app/jovTouchables";
import { Spinner } from "@/vimo-mobile-stylesheet/app/Spinner";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { VimoIcon } from "@/vimo-mobile-stylesheet/VimoIcon";
import { fetchEhubPayload } from "./actions/ehubActions";
import { EHubPicture } from "./EHubPicture";
import { followTextLink } from "./htmlTexts";
import { getAuthTokenParamName, getAuthTokenPayload, getPartnerConfig } from "./selectors";

const ICON = 80;

/**
 * Returns the link with "<name>=<token>" as its request body. Returns it unchanged if it's a string, or without a
 * token.
 */
export function addPartnerToken(link: string | LinkTemplate | undefined, name: string | null, token: string | null) {
  if (!link || typeof link === "string" || !name || !token) return link;
  return { ...link, query: { ...link.query, requestBody: `${name}=${token}` } };
}

async function open(link: string): Promise<void> {
  if (link && (await canOpenUrl(link))) await openSecretLink(link);
}

interface Props {
  /** The partner's module name. */
  ehubDetailsId: string;
}

function PartnerButton({ ehubDetailsId }: Props) {
  const language = useSelector(getLanguage);
  const { btnLabel, deepLink } = useSelector((state: RootState) => getPartnerConfig(state, ehubDetailsId));
  const token = useSelector((state: RootState) => getAuthTokenPayload(state, ehubDetailsId));
  const name = useSelector((state: RootState) => getAuthTokenParamName(state, ehubDetailsId));
  const label = btnLabel?.[language] ?? "";
  if (token === null) {
    return (
      <View style={[styles.button, styles.ready]}>
        <Spinner size="small" type="section" />
      </View>
    );
  }
  const tryAction = () => void markHandled(open(deepLinkFormat(addPartnerToken(deepLink, name, token), language)));
  return (
    <JovTouchableOpacity style={[styles.button, styles.ready]} gaEnabled gaText={label} onPress={tryAction}>
      <JovText style={styles.label}>{label}</JovText>
    </JovTouchableOpacity>
  );
}

export function GenericDetailsView({ ehubDetailsId }: Props) {
  const dispatch = useDispatch();
  const language = useSelector(getLanguage);
  const partner = useSelector((state: RootState) => getPartnerConfig(state, ehubDetailsId));
  useEffect(() => {
    dispatch(fetchEhubPayload(ehubDetailsId));
  }, [ehubDetailsId, dispatch]);

  const { iconKey, icon, picture } = partner;
  const title = partner.title?.[language];
  const subtitle = partner.subtitle?.[language];
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content} bounces={false} overScrollMode="never">
      {iconKey ? <VimoIcon iconKey={iconKey} width={ICON} height={ICON} /> : null}
      {!iconKey && icon ? <EHubPicture name={icon} style={styles.icon} /> : null}
      {title ? (
        <JovText style={styles.title} accessibilityRole="header">
          {title}
        </JovText>
      ) : null}
      {subtitle ? <JovText style={styles.subtitle}>{subtitle}</JovText> : null}
      {picture ? <EHubPicture name={picture} style={styles.picture} resizeMode="cover" /> : null}
      <View style={styles.description}>
        <ConfiguredHtml
          html={partner.fullDesc?.[language] ?? ""}
          textStyle={{ color: "#333333" }}
          onLink={followTextLink}
        />
      </View>
      <PartnerButton ehubDetailsId={ehubDetailsId} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: "$white" },
  content: { flexGrow: 1, alignItems: "center", padding: 16, paddingBottom: 32 },
  icon: { width: ICON, height: ICON },
  title: { marginTop: 12, fontSize: 24, lineHeight: 30, fontWeight: "600", textAlign: "center", color: "#333333" },
  subtitle: { marginTop: 4, fontSize: 14, lineHeight: 20, textAlign: "center", color: "$vimoAppColor" },
  picture: { width: "100%", maxWidth: 320, height: 247, marginTop: 16, borderRadius: 8 },
  description: { flexGrow: 1, alignSelf: "stretch", paddingVertical: 16 },
  button: { minWidth: 205, minHeight: 40, alignItems: "center", justifyContent: "center", paddingHorizontal: 20 },
  ready: { paddingVertical: 9, borderRadius: 20, backgroundColor: "$vimoAppColor" },
  label: { fontSize: 16, lineHeight: 22, fontWeight: "600", textAlign: "center", color: "$white" },
});
