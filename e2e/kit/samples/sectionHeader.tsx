/*
 * Shows the section header with a link, without one, and in white on the dark backdrop.
 */
import { SectionHeader } from "@/src/components/SectionHeader";
import { Dark, FullWidth, pressLogger, type Samples, text } from "../sample";

/**
 * Resolved once when the module loads and reused by two samples, so the language must be settled
 * before this import runs.
 */
const title = text("Offers for you", "為您精選的優惠");
const more = text("See more", "查看更多");

export const samples: Samples = {
  SectionHeader: {
    "with and without a link": () => (
      <FullWidth>
        <SectionHeader title={title} more={more} onPressMore={pressLogger("more")} />
        <SectionHeader title={text("Health news for the whole family", "適合一家大小的健康資訊")} />
      </FullWidth>
    ),
    "on the dark backdrop": () => (
      <FullWidth>
        <Dark>
          <SectionHeader
            title={title}
            titleStyle={[{ color: "#fff", fontWeight: "600", bodyWidth: "250px" }]}
            more={more}
            moreStyle={{ color: "#fff", fontWeight: "600" }}
          />
        </Dark>
      </FullWidth>
    ),
  },
};
