import { useState } from "react";
import { View } from "react-native";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { CarouselIndicator, type CarouselIndicatorProps } from "@/vimo-mobile-stylesheet/CarouselIndicator";

/** In points: 16 for each dot, and 8 above and below them. */
const heightOf = (total: number) => (total + 1) * 16;

/**
 * Shows the position in the carousel, beside the part of the picture that nothing covers. Hidden if there's no room,
 * for example with large texts on a small phone.
 */
export function Dots(props: CarouselIndicatorProps & { total: number }) {
  const [height, setHeight] = useState(0);
  const onLayout = (event: { nativeEvent: { layout: { height: number } } }) =>
    setHeight(event.nativeEvent.layout.height);
  return (
    <View pointerEvents="none" aria-hidden onLayout={onLayout} style={styles.picture}>
      {height >= heightOf(props.total) && <CarouselIndicator {...props} />}
    </View>
  );
}

const styles = StyleSheet.create({
  picture: { flexGrow: 1, flexBasis: 8, alignItems: "flex-end", justifyContent: "center", paddingRight: 8 },
});
