// Where a finger lets go after a pull.
import type { ScrollViewProps } from "react-native";

/** For a view that follows the finger itself. Whatever lay under it wasn't pressed. */
export const forgetPress = (): void => undefined;

/** For a list: tells its offset when the finger lets go. */
export const onPullEnd = (tell: (offset: number) => void): ScrollViewProps => ({
  onScrollEndDrag: ({ nativeEvent }) => tell(nativeEvent.contentOffset.y),
});
