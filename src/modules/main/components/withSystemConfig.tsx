import { createWrapper, type Wrapper } from "@/framework/wrappers/wrapper";

/** Makes the gate around screens that look after the system status. */
export const withSystemConfig = (): Wrapper =>
  createWrapper("withSystemConfig", (Screen) => (props) => <Screen {...props} />);
