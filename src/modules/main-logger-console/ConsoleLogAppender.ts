import type { LogAppender } from "@/framework/log/types";

/** Takes every record and writes none: whoever gets at a phone's console would read the customer's doings there. */
export class ConsoleLogAppender implements LogAppender {
  push(): void {}
  flush(): void {}
}
