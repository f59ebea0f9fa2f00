import type { LogAppender } from "@/framework/log/types";

/**
 * Accepts all records, but writes none: anybody with access to the phone's console could read what the customer does.
 */
export class ConsoleLogAppender implements LogAppender {
  push(): void {}
  flush(): void {}
}
