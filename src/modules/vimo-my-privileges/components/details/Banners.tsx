// Pictures and videos of the service, one beside the other.

import { useState } from "react";
import { View } from "react-native";
import { resolveMultiLangStringByLang } from "@/net/multiLanguage";
import { windowSize } from "@/platform/os";
import { SnapList } from "@/platform/SnapList";
import { JovText } from "@/vimo-mobile-stylesheet/app/JovText";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { CarouselIndicator } from "@/vimo-mobile-stylesheet/CarouselIndicator";
import { getBanners, getBannerTitle } from "../../privilegesSelectors";
import type { PrivilegesBanner } from "../../privilegesTypes";
import { PrivilegesPicture } from "../PrivilegesPicture";
import { blockStyles, containerPadding } from "./blockStyles";
import type { DetailsPage } from "./page";

const HEIGHT = 200;

function Banner({ banner, language }: { banner: PrivilegesBanner; language: string }) {
  const caption = resolveMultiLangStringByLang(banner.caption, language);
  return (
    <>
      <PrivilegesPicture name={banner.src ?? ""} style={styles.picture} resizeMode="cover" />
      {caption ? <JovText style={styles.caption}>{caption}</JovText> : null}
    </>
  );
}

export function Banners({ page: { source } }: { page: DetailsPage }) {
  const [shown, setShown] = useState(0);
  const title = getBannerTitle(source);
  const banners = getBanners(source);
  const width = windowSize().width - 2 * containerPadding;
  return (
    <View style={blockStyles.block}>
      {title ? <JovText style={styles.title}>{title}</JovText> : null}
      {banners.length > 0 ? (
        <>
          <SnapList horizontal isPaged pitch={width} onRest={setShown} style={{ width }}>
            {banners.map((banner, index) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: banners have no names, and keep their order
              <View key={index} style={[styles.page, { width }]}>
                {Math.abs(index - shown) < 2 ? <Banner banner={banner} language={source.language} /> : null}
              </View>
            ))}
          </SnapList>
          <CarouselIndicator horizontal style={styles.dots} total={banners.length} currentIndex={shown} />
        </>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  title: { marginBottom: 8, fontSize: 20, lineHeight: 26, color: "#333333" },
  page: { height: HEIGHT, justifyContent: "flex-end", borderRadius: 8, overflow: "hidden" },
  picture: { ...StyleSheet.absoluteFill, width: "100%", height: HEIGHT },
  dots: { alignSelf: "flex-start", marginTop: 12 },
  caption: {
    padding: 12,
    fontSize: 14,
    lineHeight: 20,
    fontWeight: "600",
    color: "#333333",
    backgroundColor: "rgba(255, 255, 255, 0.8)",
  },
});
