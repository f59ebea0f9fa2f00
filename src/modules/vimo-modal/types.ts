// Pop-ups that the server describes.
import type { FeatureConfig } from "@/framework/state";
import type { LinkTemplate } from "@/net/deepLinkFormat";

/** A link that shows a pop-up. The overlay gets the whole query. */
export interface ModalTemplate extends LinkTemplate {
  query?: LinkTemplate["query"] & {
    /** The pop-up's name in `homePagePopUpRegistry`. */
    journeyName?: string;
    /**
     * The position among the home screen's pop-ups. The lowest shows first. Without a position, only a feature or a
     * link can show the pop-up.
     */
    journeyOrder?: number | string;
    /** If set, the pop-up waits until a feature has decided whether to show it. */
    isFetchDataRequired?: boolean | number | string;
  };
}

/** The templates by their ids, in the order of the configuration. Features and links ask for them by id. */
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
