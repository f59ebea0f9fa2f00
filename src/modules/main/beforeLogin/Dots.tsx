import { useState } from "react";
import { View } from "react-native";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { CarouselIndicator, type CarouselIndicatorProps } from "@/vimo-mobile-stylesheet/CarouselIndicator";

/** Each takes 16. */
const heightOf = (total: number) => (total + 1) * 16;

/** Beside the part of the picture that nothing covers. With large texts on a small phone there is none. */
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
