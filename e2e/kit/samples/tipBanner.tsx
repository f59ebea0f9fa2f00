/*
 * Shows the sticky banner over a long scrolling text. The first import binds no name and is there
 * for what the module does when it loads, so it must stay although nothing refers to it.
 */
import "@/src/shared/speechBubble/spokenTexts";
import { ScrollView, View } from "react-native";
import { SlideStickyBanner } from "@/src/components/SlideStickyBanner";
import { JovText } from "@/vimo-mobile-stylesheet/app/JovText";
import { language } from "../address";
import { pressLogger, type Samples, Screen, text } from "../sample";

/**
 * Twelve repeats make the text long enough to scroll behind the banner. The English sentence ends
 * in a space so that the repeats don't run together.
 */
const benefits = () =>
  text(
    "Room and board, up to 180 days a year. Consultations before and after a stay in hospital. ",
    "每年最多 180 天的病房及膳食費用。入院前及出院後的診症費用。",
  ).repeat(12);

export const samples: Samples = {
  SlideStickyBanner: {
    "over the text of a screen": () => (
      <Screen height={480}>
        <View style={{ flex: 1, overflow: "hidden" }}>
          <ScrollView contentContainerStyle={{ padding: 16 }}>
            <JovText>{benefits()}</JovText>
          </ScrollView>
          <SlideStickyBanner
            text={text("See how much your plan pays for dental care", "查看您的計劃可賠償多少牙科費用")}
            language={language}
            landingUrl="duvir://vimo-eb/policyDetails"
            screenName="vimo-eb/policyDetails"
            onClose={pressLogger("close")}
          />
        </View>
      </Screen>
    ),
  },
};
