import { useCallback, useState } from "react";
import { View } from "react-native";
import { globalAppConfigs } from "@/framework/globalAppConfigs";
import { useScreenEvents } from "@/framework/navigation/useScreenEvents";
import { store } from "@/framework/store/storeIndex";
import { createWrapper } from "@/framework/wrappers/wrapper";
import { windowSize } from "@/platform/device/os";
import { getBarHeights } from "@/platform/navigation/navigation";
import { openIfPossible } from "@/src/utils/openIfPossible";
import { getLiveChatDeepLink } from "../selectors";
import type { FloatingButtonHost } from "../types";
import { FloatingButton } from "./FloatingButton";
import type { ButtonSize, ScreenMeasures } from "./getButtonPosition";

interface ButtonProps extends Partial<ButtonSize> {
  onPress?(): void;
}

interface Props {
  componentId: string;
  isFloatingActionButtonVisible?: boolean;
  /** If `onPress` is set, the button calls it instead of opening the chat. */
  floatingActionButtonProps?: ButtonProps;
  navigationTopBarVisible?: boolean;
}

const usualSize: ButtonSize = { renderSize: 83, paddingHorizontal: 10, paddingVertical: 10 };

const openChat = () =>
  openIfPossible(getLiveChatDeepLink(store.getState()) || `${globalAppConfigs().urlScheme}://vimo-chat`);

/** Adds a chat button over the screen. The customer can drag it out of the way. */
export const withFloatingActionButton = createWrapper("withFloatingActionButton", (Screen) => {
  return function WithFloatingActionButton(props: Props) {
    const { componentId, isFloatingActionButtonVisible, floatingActionButtonProps, navigationTopBarVisible } = props;
    const [isVisible, setVisible] = useState(false);
    const [ownProps, setOwnProps] = useState<ButtonProps>({});
    const [isTopBarVisible, setTopBarVisible] = useState(false);
    const [bars, setBars] = useState<Omit<ScreenMeasures, "isTopBarVisible" | "covered">>();
    /** The screen's height, or the window's until the screen is measured. */
    const [height, setHeight] = useState(() => windowSize().height);

    useScreenEvents(componentId, {
      async componentDidAppear() {
        const { statusBarHeight: statusBar, topBarHeight: topBar } = await getBarHeights();
        setBars({ window: windowSize(), statusBar, topBar });
      },
      componentDidDisappear: () => setBars(undefined),
    });

    const host: FloatingButtonHost = {
      setFloatingActionButtonVisible: setVisible,
      setFloatingActionProps: useCallback((more: object) => setOwnProps((known) => ({ ...known, ...more })), []),
      setNavigationTopBarVisible: setTopBarVisible,
    };
    const press = () => {
      (floatingActionButtonProps?.onPress ?? openChat)();
      ownProps.onPress?.();
    };
    return (
      <View style={{ flex: 1 }} onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>
        <Screen {...props} {...host} />
        {bars && (isFloatingActionButtonVisible || isVisible) && (
          <FloatingButton
            surroundings={{
              ...bars,
              covered: bars.window.height - height,
              isTopBarVisible: navigationTopBarVisible || isTopBarVisible,
            }}
            size={{ ...usualSize, ...floatingActionButtonProps, ...ownProps }}
            onPress={press}
          />
        )}
      </View>
    );
  };
});

/** Shows the chat button on a screen that is wrapped in `withFloatingActionButton`. Takes the props of that screen. */
export function showLiveChatButton({ setFloatingActionButtonVisible }: Partial<FloatingButtonHost>): void {
  setFloatingActionButtonVisible?.(true);
}
