// Shows all components of the kit and of src/components/ in all their variants. To add one, create a file in `samples/`
// that exports `samples`. The page finds it by itself:
//
//   export const samples: Samples = {
//     Badge: {
//       "on a card": () => <Badge title={text("NEW", "新")} backgroundColor="#00008f" />,
//     },
//   };
//
// /kit shows all files, and /kit?part=<name of the file> only one.
import { Fragment } from "react";
import { Text, View } from "react-native";
import { I18n, t } from "@/framework/texts";
import { setPageLanguage } from "@/platform/device/fonts";
import { WindowProvider } from "@/platform/device/os";
import { setStatusBar } from "@/platform/device/statusBar";
import { PanelHost } from "@/platform/host/PanelHost";
import "@/framework/spokenTexts";
import "@/src/modules/main/texts";
import "@/src/shared/customer/texts";
import { hostFunctions } from "@/vimo-mobile-stylesheet/app/hostFunctions";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { isSet, language, part, withSetting } from "./address";
import { logPress, useLastPresses } from "./presses";
import type { Samples } from "./sample";

/**
 * Adds `context` to the type of Node's `require`, which doesn't know it. The type also promises
 * that each file found exports `samples`; nothing checks that when the page runs.
 */
declare global {
  namespace NodeJS {
    interface Require {
      /** Metro's function that imports all files of a folder. */
      context(folder: string, deep: boolean, names: RegExp): { (file: string): { samples: Samples }; keys(): string[] };
    }
  }
}

// These calls run once, while the module loads and before anything is drawn. That's enough,
// because the links in `Settings` load the page anew with another address.
I18n.locale = language;
setPageLanguage(language);
setStatusBar({ visible: false });
// Changes the shared object in place, so kit components that call these functions reach the
// versions here. Analytics calls then appear in the line of presses at the foot of the page.
Object.assign(hostFunctions, {
  t,
  tagClick: (label: string) => logPress(`tag "${label}"`),
  trackClickBanner: (...parts: string[]) => logPress(`banner "${parts.join('", "')}"`),
  // Logs the tag before it calls the handler, so the tag stands ahead of whatever the handler
  // logs.
  withGaClickCtaBtn: ({ gaText, onPress }: Parameters<typeof hostFunctions.withGaClickCtaBtn>[0]) => {
    logPress(`tag ${JSON.stringify(gaText)}`);
    onPress?.();
  },
});

// Makes the page as long as its samples, so that one screenshot shows them all.
for (const element of [document.documentElement, document.body, document.getElementById("root")]) {
  element?.style.setProperty("height", "auto");
  element?.style.setProperty("overflow", "visible");
}

/**
 * Metro reads these arguments when it builds the bundle, so they have to be literals. `false`
 * leaves out subfolders.
 */
const files = require.context("./samples", false, /\.tsx$/);
/**
 * Turns a key such as "./icons.tsx" into "icons" by cutting two characters at the start and four
 * at the end. `load` is called only for the parts on show.
 */
const parts = files.keys().map((file) => ({ name: file.slice(2, -4), load: () => files(file).samples }));

const settings: Record<string, string[]> = {
  part: parts.map(({ name }) => name),
  lang: ["en", "zh"],
  os: ["ios", "android"],
  fontScale: ["1", "1.2", "2"],
};

/**
 * Draws one row of links for each setting and keeps the other settings in each address. A setting
 * that's missing from the address has no bold link, even though a default applies: /kit is in
 * English, but "en" isn't bold.
 */
function Settings() {
  return (
    <View style={{ padding: 16, gap: 4 }}>
      {Object.entries(settings).map(([name, values]) => (
        <View key={name} style={{ flexDirection: "row", flexWrap: "wrap", columnGap: 12 }}>
          {values.map((value) => (
            <a
              key={value}
              href={withSetting(name, value)}
              style={{ fontWeight: isSet(name, value) ? "bold" : "normal" }}
            >
              {value}
            </a>
          ))}
        </View>
      ))}
    </View>
  );
}

/**
 * The tests find components by this test id. `draw` is called as a plain function, so hooks in it
 * would belong to `Component`; a sample with state needs a component of its own, such as `Banners`
 * in `carousels.tsx`.
 */
function Component({ name, looks }: { name: string; looks: Samples[string] }) {
  return (
    <View testID={`sample-${name}`} style={{ padding: 16, gap: 8, borderTopWidth: 1, borderColor: "#cccccc" }}>
      <Text style={{ fontWeight: "bold" }}>{name}</Text>
      {Object.entries(looks).map(([look, draw]) => (
        <Fragment key={look}>
          <Text style={{ fontSize: 11, color: "#767676" }}>{look}</Text>
          {draw()}
        </Fragment>
      ))}
    </View>
  );
}

/**
 * Draws nothing until the first press. The casts here and in `KitPage` are needed because React
 * Native's types don't know the web's "sticky" and "fixed".
 */
function LastPresses() {
  const presses = useLastPresses();
  if (!presses.length) return null;
  return (
    <View style={{ position: "sticky" as "absolute", bottom: 0, backgroundColor: "#333333", padding: 8 }}>
      <Text testID="presses" style={{ color: "#ffffff" }}>
        {presses.join(", ")}
      </Text>
    </View>
  );
}

/**
 * Without a part, all files are shown; with an unknown name, none are. The layer for panels covers
 * the whole window, and "box-none" lets presses through wherever no panel is.
 */
export function KitPage() {
  return (
    <WindowProvider>
      <View style={{ width: "100%", backgroundColor: "#ffffff" }}>
        <Settings />
        {parts
          .filter(({ name }) => !part || name === part)
          .map(({ name, load }) => (
            <View key={name} testID={`part-${name}`}>
              {Object.entries(load()).map(([component, looks]) => (
                <Component key={component} name={component} looks={looks} />
              ))}
            </View>
          ))}
        <LastPresses />
      </View>
      <View style={[StyleSheet.absoluteFill, { position: "fixed" as "absolute" }]} pointerEvents="box-none">
        <PanelHost />
      </View>
    </WindowProvider>
  );
}
