import { createAction } from "@reduxjs/toolkit";
import type { ConsumerLogin } from "@/framework/system/types";

/** The customer's record is there. */
export const FETCH_CUSTOMER_SUCCESS = "app/vimo-home-revamp/actions/customerActions/FETCH_CUSTOMER_SUCCESS";
export const fetchCustomerSuccess = createAction<ConsumerLogin | undefined>(FETCH_CUSTOMER_SUCCESS);
