import { configure } from "@testing-library/dom";
import { resetPhone } from "@/platform/simulator";

// What a test waits for may take a busy machine a while.
configure({ asyncUtilTimeout: 10_000 });

beforeEach(resetPhone);
