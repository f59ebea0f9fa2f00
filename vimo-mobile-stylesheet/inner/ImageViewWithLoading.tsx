/*
 * Draws a picture at full width and a given height, with a spinner over it while it loads. The
 * picture's load events switch the one piece of state on and off, and a successful load also
 * reports the address to the caller.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { CacheImage } from "../CacheImage";
import { LoadingSpinner } from "../LoadingSpinner";

interface ImageViewWithLoadingProps {
  /** Empty while the banner is still loading. */
  imageSrc?: string;
  bannerHeight: number;
  onDraw?: (imageSrc: string) => void;
}

/** A page of a banner. Shows a spinner until its picture has loaded. */
export function ImageViewWithLoading({ imageSrc, bannerHeight, onDraw }: ImageViewWithLoadingProps) {
  // Starts as true, because without an address no picture is mounted and no event would turn the
  // spinner on.
  const [isLoading, setLoading] = useState(true);
  return (
    <View style={[styles.page, { height: bannerHeight }]}>
      {imageSrc ? (
        <CacheImage
          source={{ uri: imageSrc }}
          resizeMode="cover"
          onLoadStart={() => setLoading(true)}
          onLoad={() => onDraw?.(imageSrc)}
          onLoadEnd={() => setLoading(false)}
          style={StyleSheet.absoluteFill}
        />
      ) : null}
      {isLoading && <LoadingSpinner />}
    </View>
  );
}

const styles = StyleSheet.create({ page: { width: "100%", alignItems: "center", justifyContent: "center" } });
