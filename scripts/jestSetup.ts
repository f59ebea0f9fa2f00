import { resetPhone } from "@/platform/simulator";

beforeEach(resetPhone);
