import type { UnknownAction } from "@reduxjs/toolkit";
import type { FeatureConfig } from "@/framework/state";

export interface CustomerProfileConfig extends FeatureConfig {
  /** A link without its scheme. */
  reloginDialogDeepLink?: string;
}

declare module "@/framework/state" {
  interface NamedOperations {
    /** Asks the customer to look at his contact details. `isValid` when he can change them himself. */
    showProfileUpdateReminderPopup(payload: { isValid: boolean }): UnknownAction;
  }
  interface RootState {
    "vimo-customer-profile"?: { config?: CustomerProfileConfig };
  }
}
