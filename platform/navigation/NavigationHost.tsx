// Draws the tree of screens. Covered screens stay mounted in their place: a web page that moves in the DOM would load
// again.
import {
  memo,
  type ReactNode,
  useDeferredValue,
  useEffect,
  useEffectEvent,
  useLayoutEffect,
  useRef,
  useSyncExternalStore,
} from "react";
import { StyleSheet, View } from "react-native";
import { setStatusBar } from "../device/statusBar";
import { DialogInitialFocus } from "../host/dialogInitialFocus";
import { usePanels } from "../host/panels";
import { useFocusInside } from "../host/useFocusInside";
import { onBack } from "../input/back";
import { ignoreTouchesProps } from "../input/TapBlocker";
import { type Card, CardStack } from "./CardStack";
import { withFocusRestorer } from "./FocusRestorer";
import { attachHost, currentTree, goBack, notifyTreeDrawn } from "./navigation";
import { mergeRecords, type Options } from "./options";
import { FrontScreenId, ReadableScreenId, ScreenId } from "./screenId";
import { clippedStyle, ScreenContainer, Screen as ScreenView } from "./screens";
import { frontStack, type Screen, type Stack, type Tree, takesAllTouches } from "./tree";

interface Props {
  /** Shown until there is a root. */
  children?: ReactNode;
  /** Called with the name of the screen in front, each time that the name changes, before the screen is painted. */
  onScreen?(name: string): void;
}

export function NavigationHost({ children, onScreen }: Props) {
  const tree = useSyncExternalStore(attachHost, currentTree);
  const { tabs, selectedTab, modals, overlays, defaults } = tree;
  useEffect(() => onBack(goBack), []);
  useEffect(() => notifyTreeDrawn(tree), [tree]);
  useStatusBar(tree);

  const { id: frontId, name: front }: Partial<Screen> = frontStack(tree).at(-1) ?? {};
  const reportScreen = useEffectEvent((name: string) => onScreen?.(name));
  useLayoutEffect(() => {
    if (front) reportScreen(front);
  }, [front]);

  // Modals are cards in front of the root. The system's own modals would cover the overlays.
  const root: Card = {
    key: keyOf(tabs[0]),
    content: <Tabs tabs={tabs} selected={selectedTab} defaults={defaults} />,
  };
  const modalCards = modals.map((stack) => ({
    key: keyOf(stack),
    content: <Screens stack={stack} defaults={defaults} />,
  }));
  // Screen readers must skip what can't be touched.
  const barrier = overlays.findLastIndex(takesAllTouches);
  const isUnderPanel = usePanels().some((panel) => panel.takesAllTouches);
  return (
    <View style={styles.host} aria-hidden={isUnderPanel}>
      <View {...(barrier >= 0 && ignoreTouchesProps)} aria-hidden={barrier >= 0} style={styles.fill}>
        <FrontScreenId value={frontId}>
          <ReadableScreenId value={isUnderPanel || barrier >= 0 ? "" : frontId}>
            {tabs.length > 0 ? <CardStack key={root.key} cards={[root, ...modalCards]} from="bottom" /> : children}
          </ReadableScreenId>
        </FrontScreenId>
      </View>
      {overlays.map((overlay, index) => (
        <Overlay key={overlay.key} overlay={overlay} isHidden={isUnderPanel || index < barrier} />
      ))}
    </View>
  );
}

/** The key of a stack's first screen, which stays as long as the stack does. */
const keyOf = (stack: Stack | undefined) => stack?.[0]?.key ?? "";

function useStatusBar(tree: Tree) {
  const screen = frontStack(tree).at(-1);
  // An overlay that reaches behind the status bar can change the bar's style. When it closes, the screen's style
  // returns.
  const layers = [screen, ...tree.overlays].map((layer) => layer?.options ?? {});
  const { visible, style } = layers.reduce<Options>(mergeRecords, tree.defaults).statusBar ?? {};
  // biome-ignore lint/correctness/useExhaustiveDependencies: each screen sets the bar again: others may have changed it
  useEffect(() => setStatusBar({ visible, style }), [screen?.key, visible, style]);
}

const Tabs = memo(function Tabs(props: { tabs: readonly Stack[]; selected: number; defaults: Options }) {
  return (
    <ScreenContainer style={styles.fill}>
      {props.tabs.map((stack, index) => (
        <ScreenView
          key={keyOf(stack)}
          enabled
          activityState={index === props.selected ? 2 : 0}
          style={StyleSheet.absoluteFill}
        >
          <Tab isSelected={index === props.selected}>
            <Screens stack={stack} defaults={props.defaults} />
          </Tab>
        </ScreenView>
      ))}
    </ScreenContainer>
  );
});

/** Renders hidden tabs after the selected one, so that the customer doesn't wait for them. */
function Tab({ isSelected, children }: { isSelected: boolean; children: ReactNode }) {
  const isDue = useDeferredValue(true, false);
  return isDue || isSelected ? children : null;
}

const Screens = memo(function Screens({ stack, defaults }: { stack: Stack; defaults: Options }) {
  const cards = stack.map((screen) => ({
    key: screen.key,
    content: <Content screen={screen} />,
    options: mergeRecords(defaults, screen.options),
  }));
  return <CardStack cards={cards} from="right" />;
});

function Overlay({ overlay, isHidden }: { overlay: Screen; isHidden: boolean }) {
  const isDialog = takesAllTouches(overlay);
  const start = useRef<View>(null);
  const view = useFocusInside(isDialog && !isHidden, start);
  return (
    <View
      ref={view}
      aria-hidden={isHidden}
      pointerEvents={isDialog ? "auto" : "box-none"}
      style={[StyleSheet.absoluteFill, { backgroundColor: overlay.options.layout?.componentBackgroundColor }]}
    >
      <DialogInitialFocus value={start}>
        <FrontScreenId value={overlay.id}>
          <ReadableScreenId value={isHidden ? "" : overlay.id}>
            <Content screen={overlay} />
          </ReadableScreenId>
        </FrontScreenId>
      </DialogInitialFocus>
    </View>
  );
}

const Content = memo(function Content({ screen: { Component, id, passProps, options } }: { screen: Screen }) {
  return (
    <ScreenId value={id}>
      {withFocusRestorer(<Component {...passProps} {...options.passProps} componentId={id} />)}
    </ScreenId>
  );
});

const styles = StyleSheet.create({
  host: { flex: 1, ...clippedStyle },
  fill: { flex: 1 },
});
