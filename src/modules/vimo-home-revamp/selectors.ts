// Selectors for the home screen itself. Those for the customer's record are in `src/shared/customer/`.
import { emptyRecord } from "@/framework/empty";
import type { RootState } from "@/framework/state";
import type { LinkTemplate } from "@/net/deepLinkFormat";
import type { Reminder } from "@/src/shared/customer/reminders";
import type { PromoTabState } from "@/src/shared/customer/types";

const home = (state: RootState) => state["vimo-home-revamp"] ?? emptyRecord;

export const getGreetingDeepLink = (state: RootState): string | LinkTemplate | null =>
  home(state).config?.greetingDeepLink ?? null;

export const getPromoTabState = (state: RootState): PromoTabState | "" => home(state).banner?.promoTabState ?? "";
export const getBottomSheetExpanded = (state: RootState): boolean => home(state).banner?.bottomSheetExpanded ?? false;

/** The customer's to-do list, from the last response of the inbox. It's saved on the phone. Null until it's known. */
export const getReminders = (state: RootState): readonly Reminder[] | null =>
  state.persistedReducer?.["vimo-home-reminders"] ?? null;
