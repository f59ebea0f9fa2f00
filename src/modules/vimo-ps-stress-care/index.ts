import { partnerModule } from "@/src/modules/vimo-e-hub/partners/partnerModule";

export const { init, appendServerConfig } = partnerModule("vimo-ps-stress-care");
