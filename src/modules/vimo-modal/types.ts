// Pop-ups that the server describes.
import type { FeatureConfig } from "@/framework/state";
import type { LinkTemplate } from "@/net/deepLinkFormat";

/** A link that shows a pop-up. All of its query reaches the overlay. */
export interface ModalTemplate extends LinkTemplate {
  query?: LinkTemplate["query"] & {
    /** The overlay's name as one of the home screen's pop-ups. */
    journeyName?: string;
    /** Its place among them, the lowest first. Without one it shows only when a feature or a link asks for it. */
    journeyOrder?: number | string;
    /** It waits until the feature that knows whether to show it says so. */
    isFetchDataRequired?: boolean | number | string;
  };
}

/** By the ids under which features and links ask for them, in the order of the configuration. */
export type ModalTemplates = Readonly<Record<string, ModalTemplate | undefined>>;

export interface ModalConfig extends FeatureConfig {
  modals?: ModalTemplates;
}

declare module "@/framework/state" {
  interface RootState {
    "vimo-modal"?: { config?: ModalConfig };
  }
  interface NamedOperations {
    getModals: (state: RootState) => ModalTemplates;
  }
}
