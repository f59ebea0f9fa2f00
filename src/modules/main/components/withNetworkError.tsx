import { createWrapper } from "@/framework/wrappers/wrapper";

/** The place of every screen where the network page can stand in for it. */
export const withNetworkError = createWrapper("withNetworkError", (Screen) => (props) => <Screen {...props} />);
