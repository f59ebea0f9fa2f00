import { createAction } from "@reduxjs/toolkit";
import { USER_CHANGE_LOCALE } from "@/framework/actionTypes";

/**
 * The new language, as text or in an object. With `isPrelogin` only the texts change, and the screens stay. Without a
 * payload the language stays, and the screens are built again.
 */
type LocaleChange = string | { lang: string; isPrelogin?: boolean } | undefined;

export const changeLocale = createAction<LocaleChange>(USER_CHANGE_LOCALE);
