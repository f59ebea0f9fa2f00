import type { ReactNode } from "react";

export const DisplayOnlyControl = ({ children }: { children: ReactNode }) => (
  <div inert aria-hidden>
    {children}
  </div>
);
