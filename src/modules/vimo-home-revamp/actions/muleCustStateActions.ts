// Requests to the customer-state store. The answer comes as an action of the type that the sender names.

/** Reads a key. The value is JSON, URI-decoded first unless told otherwise. */
export const FETCH_MULE_CUST_STATE_REQUEST =
  "app/vimo-home-revamp/actions/muleCustStateActions/FETCH_MULE_CUST_STATE_REQUEST";
export const fetchMuleCustStateRequest = (
  custKey: string,
  successAction: string,
  failureAction: string,
  withoutDecodeResponse = false,
) => ({ type: FETCH_MULE_CUST_STATE_REQUEST, custKey, successAction, failureAction, withoutDecodeResponse });

/** Writes a key whose text has changed. `refreshAction` follows the success; the empty text asks for none. */
export const UPDATE_MULE_CUST_STATE_REQUEST =
  "app/vimo-home-revamp/actions/muleCustStateActions/UPDATE_MULE_CUST_STATE_REQUEST";
export const updateMuleCustState = (
  custKey: string,
  originalValue: string,
  newValue: string,
  refreshAction: string,
  withoutEncodeURI = false,
) => ({
  type: UPDATE_MULE_CUST_STATE_REQUEST,
  refreshAction,
  payload: { newValue, custKey, originalValue, withoutEncodeURI },
});
