/** Makes `JSON.stringify` write the fields of errors. By default, it writes "{}". */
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
