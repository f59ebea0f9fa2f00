// A scroll view with named targets, and buttons that scroll to them.
import { createContext, type ReactNode, useCallback, useContext, useEffect, useMemo, useRef } from "react";
import { ScrollView, type ScrollViewProps, View, type ViewProps } from "react-native";
import { JovTouchableOpacity, type JovTouchableOpacityProps } from "@/vimo-mobile-stylesheet/app/jovTouchables";

interface Anchors {
  /** Adds a target. Returns a function that removes it. */
  add(name: string, view: View): () => void;
  scrollTo(name: string): void;
}

const Context = createContext<Anchors>({ add: () => () => undefined, scrollTo: () => undefined });

export function JovScrollView({ children, ...rest }: ScrollViewProps & { children: ReactNode }) {
  const scroll = useRef<ScrollView>(null);
  const content = useRef<View>(null);
  const targets = useRef(new Map<string, View>());

  const add = useCallback((name: string, view: View) => {
    targets.current.set(name, view);
    return () => {
      if (targets.current.get(name) === view) targets.current.delete(name);
    };
  }, []);
  const scrollTo = useCallback((name: string) => {
    const target = targets.current.get(name);
    if (target && content.current) target.measureLayout(content.current, (_x, y) => scroll.current?.scrollTo({ y }));
  }, []);
  const anchors = useMemo(() => ({ add, scrollTo }), [add, scrollTo]);

  return (
    <ScrollView ref={scroll} bounces={false} overScrollMode="never" {...rest}>
      <View ref={content}>
        <Context value={anchors}>{children}</Context>
      </View>
    </ScrollView>
  );
}

/** A target in the scroll view. Without a name, a plain view. */
export function JovScrollTarget({ name, ...rest }: ViewProps & { name?: string }) {
  const view = useRef<View>(null);
  const { add } = useContext(Context);
  useEffect(() => (name && view.current ? add(name, view.current) : undefined), [name, add]);
  return <View ref={view} {...rest} />;
}

/** Scrolls to the target, and then calls `onPress`. */
export function JovScrollTo({ target, onPress, ...rest }: JovTouchableOpacityProps & { target: string }) {
  const { scrollTo } = useContext(Context);
  return (
    <JovTouchableOpacity
      {...rest}
      onPress={(event) => {
        scrollTo(target);
        onPress?.(event);
      }}
    />
  );
}
