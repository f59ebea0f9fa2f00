/*
 * Wraps both overlays with `lazyComponent`; `init` registers these views under the overlays' ids.
 */
import { lazyComponent } from "@/src/utils/lazyComponent";
import { TelListModal } from "./components/TelListModal";
import { TncModal } from "./components/TncModal";

export const tncModal = lazyComponent(() => TncModal);
export const telListModal = lazyComponent(() => TelListModal);
