import type { ReactNode } from "react";

export const ShownControl = ({ children }: { children: ReactNode }) => <div inert>{children}</div>;
