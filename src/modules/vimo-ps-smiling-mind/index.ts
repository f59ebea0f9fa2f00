import { partnerModule } from "@/src/shared/partners/partnerModule";

export const { init, appendServerConfig } = partnerModule("vimo-ps-smiling-mind");
