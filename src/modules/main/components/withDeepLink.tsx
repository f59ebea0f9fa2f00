import { createWrapper } from "@/framework/wrappers/wrapper";

/** The place of every screen where a waiting link is taken. So far the links' workflow opens links by itself. */
export const withDeepLink = createWrapper("withDeepLink", (Screen) => (props) => <Screen {...props} />);
