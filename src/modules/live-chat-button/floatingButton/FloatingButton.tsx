import { useRef, useState } from "react";
import { PanResponder, View } from "react-native";
import { useDispatch, useSelector } from "react-redux";
import { t } from "@/framework/texts";
import { swallowClick } from "@/platform/input/dragEnd";
import { ChatPicture } from "@/src/components/ChatPicture";
import { JovTouchableOpacity } from "@/vimo-mobile-stylesheet/app/jovTouchables";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { fabUserOffsetUpdated } from "../actions/tabBarActions";
import { getUserOffsetX, getUserOffsetY, getVimoPhoto } from "../selectors";
import { type ButtonSize, getButtonPosition, isInDragRange, type ScreenMeasures } from "./getButtonPosition";

/** In points. A touch that moves less is a press. */
const SLOP = 4;
const still = { x: 0, y: 0 };

interface Props {
  surroundings: ScreenMeasures;
  size: ButtonSize;
  onPress(): void;
}

export function FloatingButton({ surroundings, size, onPress }: Props) {
  const dispatch = useDispatch();
  const [drag, setDrag] = useState(still);
  const [x, y] = [useSelector(getUserOffsetX), useSelector(getUserOffsetY)];
  const photo = useSelector(getVimoPhoto);
  const { renderSize } = size;

  const drop = (moveY: number, dropped: typeof still) => {
    setDrag(still);
    if (isInDragRange(moveY, surroundings, renderSize)) dispatch(fabUserOffsetUpdated(dropped));
  };
  const latest = useRef(drop);
  latest.current = drop;
  const [{ panHandlers }] = useState(() =>
    PanResponder.create({
      onMoveShouldSetPanResponder: (_event, { dx, dy }) => Math.hypot(dx, dy) > SLOP,
      onPanResponderMove: (_event, { dx, dy }) => setDrag({ x: dx, y: dy }),
      onPanResponderTerminationRequest: () => false,
      onPanResponderRelease: (_event, { dx, dy, moveY }) => {
        swallowClick();
        latest.current(moveY, { x: dx, y: dy });
      },
      onPanResponderTerminate: () => setDrag(still),
    }),
  );

  const { left, top } = getButtonPosition(surroundings, size);
  const place = { left: left + x + drag.x, top: top + y + drag.y, width: renderSize, height: renderSize };
  return (
    <View {...panHandlers} style={[styles.button, place]}>
      <JovTouchableOpacity accessibilityLabel={t("UI_HOME_TABS_ASK_VIMO")} onPress={onPress}>
        <ChatPicture name={photo} style={{ width: renderSize, height: renderSize }} />
      </JovTouchableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  button: { position: "absolute", alignItems: "center", justifyContent: "center" },
});
