/** Lets errors keep their fields when they are written as JSON. By themselves they write as "{}". */
export function installErrorToJson(): void {
  if ("toJSON" in Error.prototype) return;
  Object.defineProperty(Error.prototype, "toJSON", {
    configurable: true,
    writable: true,
    value(this: Error) {
      const fields = Object.getOwnPropertyNames(this) as (keyof Error)[];
      return Object.fromEntries(fields.map((name) => [name, this[name]]));
    },
  });
}
