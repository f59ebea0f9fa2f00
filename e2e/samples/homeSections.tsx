// Shows the sections that features register for a home screen, one below the other. The product itself has no such
// screen.
import { useState } from "react";
import { ScrollView } from "react-native";
import { defineFeature } from "@/framework/defineFeature";
import { navigate } from "@/framework/navigation/navigationService";
import { bindScreenInfo } from "@/framework/navigation/screenInfo";
import {
  homeComponentRegistry,
  reducerRegistry,
  screenRegistry,
  settingComponentRegistry,
} from "@/framework/registries";
import { mergeTexts, t } from "@/framework/texts";
import { Textlink } from "@/vimo-mobile-stylesheet/Textlink";

const { definition, appendServerConfig, configReducer } = defineFeature("sample-home-sections");

export { appendServerConfig };

const texts = mergeTexts({ en: { SAMPLE_SECTIONS: "Home sections" }, zh: { SAMPLE_SECTIONS: "主頁組件" } });

/**
 * Adds the keys above to the texts that `t` knows, so that `t("SAMPLE_SECTIONS")` passes the type
 * check. It has no effect at run time.
 */
declare module "@/framework/texts" {
  interface KnownTexts extends Readonly<typeof texts> {}
}

function Sections({ componentId }: { componentId: string }) {
  // The count itself is never read. A section calls `didUpdate`, the count changes, and React
  // renders this screen again, which asks the registry for its sections anew. The function form of
  // the update still counts on if a section kept an older callback.
  const [, rerender] = useState(0);
  return (
    <ScrollView>
      {homeComponentRegistry.render({ componentId, didUpdate: () => rerender((times) => times + 1) })}
    </ScrollView>
  );
}

/**
 * Bound once, outside the components, since the registry and the row's `navigate` must get the
 * same screen.
 */
const screen = bindScreenInfo(definition.moduleName, "sections")(Sections);

/** Opens the screen from the testers' settings. */
function SectionsRow({ componentId }: { componentId: string }) {
  return <Textlink title={t("SAMPLE_SECTIONS")} onPress={() => navigate(componentId, screen, t("SAMPLE_SECTIONS"))} />;
}
SectionsRow.displayName = "SectionsRow";

/**
 * The row leads to the screen, so both are registered here together.
 */
export function init(): void {
  reducerRegistry.register(definition.moduleName, "config", configReducer);
  screenRegistry.register(screen);
  settingComponentRegistry.register(definition.moduleName, SectionsRow, 810);
}
