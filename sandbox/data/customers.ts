// The insurer's customers.

export interface Customer {
  /** The customer's id in all systems. */
  jovId: string;
  /** The name to sign in with. */
  loginId: string;
}

export const customers: readonly Customer[] = [
  { jovId: "JOV1000001", loginId: "chan.taiman" },
  { jovId: "JOV1000002", loginId: "wong.kayan" },
];
