// Actions for the customer's record.
import { createAction } from "@reduxjs/toolkit";
import type { ConsumerLogin } from "@/framework/system/types";
import type { CustomerState } from "../types";

/** Fetches the record again. Normally it comes with the customer's configuration. */
export const FETCH_CUSTOMER_REQUEST = "app/vimo-home-revamp/actions/customerActions/FETCH_CUSTOMER_REQUEST";
export const fetchCustomerRequest = createAction(FETCH_CUSTOMER_REQUEST);

/** Dispatched when the record has loaded. This can happen twice. */
export const FETCH_CUSTOMER_SUCCESS = "app/vimo-home-revamp/actions/customerActions/FETCH_CUSTOMER_SUCCESS";
export const fetchCustomerSuccess = createAction<ConsumerLogin | undefined>(FETCH_CUSTOMER_SUCCESS);

export const FETCH_CUSTOMER_FAILURE = "app/vimo-home-revamp/actions/customerActions/FETCH_CUSTOMER_FAILURE";
export const fetchCustomerFailure = createAction<CustomerState["error"]>(FETCH_CUSTOMER_FAILURE);
