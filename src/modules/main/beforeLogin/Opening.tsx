// The first thing that the customer sees: the before-login screen without its content. It's there while most of the
// app's code is yet to be evaluated, and already takes the press of its button.
import { use } from "react";
import type { RootState } from "@/framework/state";
import { getLanguage } from "@/framework/system/getLanguage";
import { getIsLogin } from "@/net/auth/authSelectors";
import { processState } from "../processState";
import { Frame } from "./Frame";

// When the finger comes down: the screen that takes the opening's place may be there before it's lifted.
const press = () => {
  processState.isLoginPressed = true;
};

export function Opening({ saved }: { saved: Promise<RootState> }) {
  const state = use(saved);
  return <Frame language={getLanguage(state)} isLogin={getIsLogin(state)} onPressIn={press} onPress={press} />;
}
