import { inject } from "vitest";
import { setClockAhead } from "./clock";

setClockAhead(inject("clockAhead"));
