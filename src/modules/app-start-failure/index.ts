import { screenRegistry } from "@/framework/registries";
import { failureScreenBinding } from "./screens/FailureScreen";

export function init(): void {
  screenRegistry.register(failureScreenBinding);
}
