// A message that closes by itself: after ten seconds, or when the customer opens another screen.
import { useEffect } from "react";
import type { StyleProp, ViewStyle } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { store } from "@/framework/store/storeIndex";
import { closeSystemMessageOverlay, type SystemMessage } from "@/framework/system/requests";
import { frontScreenId, onNavigationEvent } from "@/platform/navigation/navigation";
import { withGaClickCtaBtn } from "@/src/shared/analytics/actions/withGaClickCtaBtn";
import { SYSTEM_MESSAGE_ID } from "@/src/shared/messages/systemMessage";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { SystemMessageBanner } from "@/vimo-mobile-stylesheet/SystemMessageBanner";

const SHOWN_MS = 10_000;
/**
 * A message often appears together with the screen that it's about. A screen that opens within this time doesn't close
 * it.
 */
const SCREEN_SETTLES_MS = 1000;

/**
 * The height of the header, which the message must not cover. The message may ask the customer to press a button there,
 * to go back or to call the insurer.
 */
const HEADER_HEIGHT = 52;

interface Props extends SystemMessage {
  /** Called after the close button was pressed. */
  onPress?(): void;
  style?: StyleProp<ViewStyle>;
}

const close = () => store.dispatch(closeSystemMessageOverlay());

function useCloseWithScreen(): void {
  useEffect(() => {
    let end: (() => void) | undefined;
    const timer = setTimeout(() => {
      const screen = frontScreenId();
      end = onNavigationEvent("componentDidAppear", ({ componentId }) => {
        if (componentId !== screen && componentId !== SYSTEM_MESSAGE_ID) close();
      });
    }, SCREEN_SETTLES_MS);
    return () => {
      clearTimeout(timer);
      end?.();
    };
  }, []);
}

export function SystemMessageOverlay({ title = "", description = "", iconKey, onPress, style }: Props) {
  const { top } = useSafeAreaInsets();
  useCloseWithScreen();
  useEffect(() => {
    const timer = setTimeout(close, SHOWN_MS);
    return () => clearTimeout(timer);
  }, []);

  const dismiss = () => {
    close();
    onPress?.();
  };
  return (
    <SystemMessageBanner
      title={title}
      description={description}
      iconKey={iconKey}
      dismissOnPress={() => withGaClickCtaBtn({ gaText: "System Banner Close", onPress: dismiss })}
      style={[styles.message, { top: top + HEADER_HEIGHT }, style]}
    />
  );
}

const styles = StyleSheet.create({ message: { position: "absolute", left: 16, right: 16 } });
