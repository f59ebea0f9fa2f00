import "@/src/modules/main/spokenTexts";
import { View } from "react-native";
import { SlideStickyBanner } from "@/src/components/SlideStickyBanner";
import { language } from "../address";
import { pressed, type Samples, Screen, text } from "../sample";

export const samples: Samples = {
  SlideStickyBanner: {
    "at the right edge of a screen": () => (
      <Screen height={480}>
        <View style={{ flex: 1, overflow: "hidden" }}>
          <SlideStickyBanner
            text={text("See how much your plan pays for dental care", "查看您的計劃可賠償多少牙科費用")}
            language={language}
            landingUrl="duvir://vimo-eb/policyDetails"
            screenName="vimo-eb/policyDetails"
            onClose={pressed("close")}
          />
        </View>
      </Screen>
    ),
  },
};
