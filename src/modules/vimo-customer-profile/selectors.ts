import type { RootState } from "@/framework/state";
import "./types";

/** The dialog that asks the customer to sign in again: a link without its scheme. */
export const getReloginDialogDeepLink = (state: RootState): string =>
  state["vimo-customer-profile"]?.config?.reloginDialogDeepLink ?? "";
