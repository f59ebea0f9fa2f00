import type { ScrollViewProps } from "react-native";
import { swallowClick } from "./hand";

/** The browser takes a mouse's press and release for a click. */
export const forgetPress = swallowClick;

/** The toolkit never tells when a list is let go, and wheels have nothing to let go of: here it tells of every move. */
export const onPullEnd = (tell: (offset: number) => void): ScrollViewProps => ({
  scrollEventThrottle: 16,
  onScroll: ({ nativeEvent }) => tell(nativeEvent.contentOffset.y),
});
