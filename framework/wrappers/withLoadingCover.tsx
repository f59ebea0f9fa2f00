import { View } from "react-native";
import { useSelector } from "react-redux";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import type { RootState } from "../state";
import { type AnyComponent, createWrapper, type Wrapper } from "./wrapper";

/** Covers the screen with `Cover` while the selector returns true. */
export const withLoadingCover = (isLoading: (state: RootState) => boolean, Cover: AnyComponent): Wrapper =>
  createWrapper("withLoadingCover", (Screen) => {
    return function WithLoadingCover(props) {
      const isCovered = useSelector(isLoading);
      return (
        <View style={styles.container}>
          <Screen {...props} />
          {isCovered && <Cover />}
        </View>
      );
    };
  });

const styles = StyleSheet.create({ container: { flex: 1 } });
