// Headers that describe the app and its customer, by name.
import { type Headers, mergeHeaders } from "./headers";

let headers: Headers = {};

export function setVimoHeaders(partial: Headers): void {
  headers = mergeHeaders(headers, partial);
}

export const getVimoHeaders = (): Headers => headers;
