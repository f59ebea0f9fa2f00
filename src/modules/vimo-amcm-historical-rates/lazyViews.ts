import { lazyComponent } from "@/src/utils/lazyComponent";
import { HistoricalRatesSection } from "./HistoricalRatesSection";

export const historicalRatesSection = lazyComponent(() => HistoricalRatesSection, "HistoricalRatesSection");
