import { defineFeature } from "@/framework/defineFeature";
import type { ContactCenterConfig } from "./types";

export const { definition, appendServerConfig, configReducer } = defineFeature<ContactCenterConfig>("contact-center");
