import { lateComponent } from "@/src/utils/lateComponent";
import { HistoricalRatesSection } from "./HistoricalRatesSection";

export const historicalRatesSection = lateComponent(() => HistoricalRatesSection, "HistoricalRatesSection");
