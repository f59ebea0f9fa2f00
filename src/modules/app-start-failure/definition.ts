import { defineFeature } from "@/framework/defineFeature";

export const { definition } = defineFeature("app-start-failure");
