// A feature whose workflow fails at its first step, again and again. The page must stay usable.
import { sagaRegistry } from "@/framework/registries";

// biome-ignore lint/correctness/useYield: it never gets that far
function* failAtOnce(): Generator<never, void> {
  throw new Error("This sample workflow fails on purpose.");
}

export function init(): void {
  sagaRegistry.register("sample-failing-workflow", "failAtOnce", failAtOnce);
}
