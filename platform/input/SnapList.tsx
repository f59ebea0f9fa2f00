// A row or column of equal items that always stops at the start of an item, or at its own end. All carousels use it.
import { Children, type ReactElement, type ReactNode, type Ref, useImperativeHandle, useRef } from "react";
import {
  FlatList,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type StyleProp,
  View,
  type ViewStyle,
} from "react-native";
import { itemAtRest } from "./itemAtRest";

export interface SnapListHandle {
  /** Scrolls to an item. If the customer is holding the list, it stays, and reports its item when it stops. */
  scrollTo(index: number): void;
}

export interface SnapListProps {
  ref?: Ref<SnapListHandle>;
  /** The distance between the starts of two items. */
  pitch: number;
  horizontal?: boolean;
  /** True if one item fills the list. A swipe then moves by one item, and the ends don't bounce. */
  isPaged?: boolean;
  /** Called with the item at which the list has stopped, also after `scrollTo`. */
  onRest: (index: number) => void;
  style?: StyleProp<ViewStyle>;
  /** The style of the container around the items. */
  contentStyle?: StyleProp<ViewStyle>;
  /** The items, each with a key. */
  children: ReactNode;
}

export function SnapList(props: SnapListProps) {
  const { ref, pitch, horizontal = false, isPaged = false, onRest, style, contentStyle, children } = props;
  const list = useRef<FlatList<ReactElement>>(null);
  const isHeld = useRef(false);
  const items = Children.toArray(children) as ReactElement[];

  useImperativeHandle(ref, () => ({
    scrollTo(index) {
      if (!isHeld.current) list.current?.scrollToOffset({ offset: index * pitch });
    },
  }));

  const rest = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
    const offset = horizontal ? contentOffset.x : contentOffset.y;
    const end = horizontal
      ? contentSize.width - layoutMeasurement.width
      : contentSize.height - layoutMeasurement.height;
    onRest(itemAtRest({ offset, end, pitch, count: items.length }));
  };

  return (
    <FlatList
      ref={list}
      data={items}
      renderItem={({ item }) => <View style={horizontal ? { width: pitch } : { height: pitch }}>{item}</View>}
      keyExtractor={({ key }, index) => key ?? String(index)}
      getItemLayout={(_items, index) => ({ length: pitch, offset: pitch * index, index })}
      horizontal={horizontal}
      snapToInterval={pitch}
      decelerationRate="fast"
      disableIntervalMomentum={isPaged}
      bounces={!isPaged}
      overScrollMode={isPaged ? "never" : "auto"}
      showsHorizontalScrollIndicator={false}
      showsVerticalScrollIndicator={false}
      onScrollBeginDrag={() => {
        isHeld.current = true;
      }}
      onScrollEndDrag={() => {
        isHeld.current = false;
      }}
      onMomentumScrollEnd={rest}
      style={style}
      contentContainerStyle={contentStyle}
    />
  );
}
