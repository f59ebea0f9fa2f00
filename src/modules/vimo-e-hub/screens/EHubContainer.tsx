// The page with a card for each of the customer's partner services.
import { ScrollView, View } from "react-native";
import { ehubCardViewRegistry } from "@/framework/registries";
import type { ModuleToRender } from "@/framework/registries/EhubCardViewRegistry";
import { EHubPicture } from "@/src/shared/partners/EHubPicture";
import { JovText } from "@/vimo-mobile-stylesheet/app/JovText";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";

interface BannerProps {
  title?: string;
  desc?: string;
  bannerImage?: string;
}

function EHubBanner({ title, desc, bannerImage }: BannerProps) {
  return (
    <View style={styles.banner}>
      <EHubPicture name="images/ehub-banner-bg.png" style={styles.ground} resizeMode="stretch" />
      {bannerImage ? <EHubPicture name={bannerImage} style={styles.bannerPicture} /> : null}
      <JovText style={styles.title} accessibilityRole="header">
        {title}
      </JovText>
      <JovText style={styles.desc}>{desc}</JovText>
    </View>
  );
}

interface Props {
  ehubId?: string;
  /** Undefined if a link opens the screen directly, by its name. */
  modulesToRender?: readonly ModuleToRender[];
  arrowText?: string;
  arrowImage?: string;
  bannerTitle?: string;
  bannerDesc?: string;
  bannerImage?: string;
}

export function EHubContainer({ ehubId = "ehub", modulesToRender, arrowText, arrowImage, ...banner }: Props) {
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      <EHubBanner title={banner.bannerTitle} desc={banner.bannerDesc} bannerImage={banner.bannerImage} />
      <View style={styles.arrow}>
        <JovText style={styles.arrowText}>{arrowText}</JovText>
        {arrowImage ? <EHubPicture name={arrowImage} style={styles.arrowPicture} /> : null}
      </View>
      {modulesToRender ? ehubCardViewRegistry.renderCardView(ehubId, modulesToRender) : null}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: "#f7f7fb" },
  content: { paddingBottom: 96 },
  banner: { padding: 24, alignItems: "center", overflow: "hidden" },
  ground: { position: "absolute", top: 0, right: 0, bottom: 0, left: 0, width: "100%", height: "100%" },
  bannerPicture: { width: 200, height: 120, marginBottom: 12 },
  title: { fontSize: 24, lineHeight: 30, fontWeight: "600", textAlign: "center", color: "#333333" },
  desc: { alignSelf: "stretch", marginTop: 8, fontSize: 14, lineHeight: 21, color: "#333333" },
  arrow: { alignItems: "center", paddingVertical: 16, paddingHorizontal: 16 },
  arrowText: { fontSize: 16, lineHeight: 22, textAlign: "center", color: "#333333" },
  arrowPicture: { width: 16, height: 16, marginTop: 4 },
});
