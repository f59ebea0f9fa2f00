// The step-bonus programme's settings from the server.
import type { FeatureConfig } from "@/framework/state";

/** The address of a PDF in each language. */
export type Leaflet = Readonly<Record<string, string>>;

export interface VhisConfig extends FeatureConfig {
  /** By the company's entity code: "LHK". The programme's larger plan has leaflets of its own: "CORVEL_LHK". */
  leafletUrl?: Readonly<Record<string, Leaflet>>;
}

declare module "@/framework/state" {
  interface RootState {
    "vimo-vhis"?: { config?: VhisConfig };
  }
}
