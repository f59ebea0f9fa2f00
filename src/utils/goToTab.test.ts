import { navigate, showModal } from "@/framework/navigation/navigationService";
import { currentTree, registerScreen, setRoot } from "@/platform/navigation/navigation";
import { goToTab } from "./goToTab";

const page = { screenId: "sample/page" };
const firstOf = (tab: number) => currentTree().tabs[tab]?.[0]?.id ?? "";

test.each(["home", "inbox"])(
  "from the tab %s, opens the first screen of the inbox, and keeps the screen that opens next",
  async (from) => {
    const firsts = ["home/first", "inbox/first"];
    for (const name of [...firsts, page.screenId]) registerScreen(name, () => () => null);
    await setRoot({ bottomTabs: { id: "BottomTabs", children: firsts.map((name) => ({ children: [{ name }] })) } });
    goToTab(from);
    await navigate(firstOf(1), page);
    await showModal(page);

    goToTab("inbox");
    expect(currentTree()).toMatchObject({ selectedTab: 1, modals: [], tabs: [[{}], [{}]] });
    await navigate(firstOf(1), page);
    await new Promise((resolve) => setTimeout(resolve, 200));
    expect(currentTree()).toMatchObject({ selectedTab: 1, tabs: [[{}], [{}, {}]] });
  },
);
