import { configure } from "@testing-library/dom";
import { resetPhone } from "@/platform/simulator";

// Tests may have to wait longer on a busy machine.
configure({ asyncUtilTimeout: 10_000 });

beforeEach(resetPhone);
