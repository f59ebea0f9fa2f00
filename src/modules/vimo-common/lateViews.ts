/*
 * Wraps both overlays with `lateComponent`, which gets a function returning the component.
 */
import { lateComponent } from "@/src/utils/lateComponent";
import { TelListModal } from "./components/TelListModal";
import { TncModal } from "./components/TncModal";

export const tncModal = lateComponent(() => TncModal);
export const telListModal = lateComponent(() => TelListModal);
