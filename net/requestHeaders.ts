// What the app says of itself and its customer, by header name. Requests take from here what they need.
import { type Headers, mergeHeaders } from "./headers";

let headers: Headers = {};

export function setVimoHeaders(partial: Headers): void {
  headers = mergeHeaders(headers, partial);
}

export const getVimoHeaders = (): Headers => headers;
