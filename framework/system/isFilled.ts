/** Returns true if a payload has at least one field or element. */
export const isFilled = <T>(payload: T): payload is NonNullable<T> =>
  payload !== null && payload !== undefined && Object.keys(payload).length > 0;
