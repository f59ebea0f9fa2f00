import { t } from "@/framework/texts";
import type { Wrapper } from "@/framework/wrappers/wrapper";
import { fetchCustomerRequest } from "@/src/shared/customer/actions/customerActions";
import { getConsumerLoginApiError } from "@/src/shared/customer/selectors";
import { apiErrorScreen } from "../screens/errorScreen";
import { withApiError } from "./withApiError";
import "@/src/shared/services/homeTexts";

/**
 * Customers can't use the app without their record. So the error page has no way back, and closes only when they come
 * back to the app.
 */
export const withConsumerLoginApiError: Wrapper = (screen) =>
  withApiError(
    getConsumerLoginApiError,
    () => apiErrorScreen,
    t("UI_ERROR_CONSUMER_LOGIN_API_ERROR_TOP_BAR_TITLE"),
    t("UI_ERROR_CONSUMER_LOGIN_API_ERROR_TITLE"),
    t("UI_ERROR_CONSUMER_LOGIN_API_ERROR_MESSAGE"),
    fetchCustomerRequest,
    true,
    true,
  )(screen);
