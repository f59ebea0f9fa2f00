import type { ReactNode } from "react";

export const ShownControl = ({ children }: { children: ReactNode }) => (
  <div inert aria-hidden>
    {children}
  </div>
);
