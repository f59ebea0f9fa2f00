// A feature whose saga throws at its first step, each time it's started. The app must stay usable.
import { sagaRegistry } from "@/framework/registries";

// biome-ignore lint/correctness/useYield: it never gets that far
function* failAtOnce(): Generator<never, void> {
  throw new Error("This sample workflow fails on purpose.");
}

export function init(): void {
  sagaRegistry.register("sample-failing-workflow", "failAtOnce", failAtOnce);
}
