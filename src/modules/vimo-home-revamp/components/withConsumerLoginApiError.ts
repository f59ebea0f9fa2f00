import { t } from "@/framework/texts";
import type { Wrapper } from "@/framework/wrappers/wrapper";
import { fetchCustomerRequest } from "@/src/shared/customer/actions/customerActions";
import { getConsumerLoginApiError } from "@/src/shared/customer/selectors";
import { apiErrorScreen } from "../screens/errorScreen";
import { withApiError } from "./withApiError";
import "@/src/shared/services/homeTexts";

/**
 * Opens an error page if the customer's record can't be loaded. They can't use the app without it, so the page has no
 * back button. It closes when the app comes back to the front, and requests the record again.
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
