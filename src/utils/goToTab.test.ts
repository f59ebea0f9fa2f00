import { navigate, showModal } from "@/framework/navigation/navigationService";
import { reducerRegistry } from "@/framework/registries";
import { store } from "@/framework/store/storeIndex";
import { setTabList } from "@/framework/system/appActions";
import { navigationReducer } from "@/framework/system/navigationReducer";
import { currentTree, register, setRoot } from "@/platform/navigation/navigation";
import { goToTab } from "./goToTab";

const page = { screenId: "page" };
const firstOf = (tab: number) => currentTree().tabs[tab]?.[0]?.id ?? "";

test.each([0, 1])(
  "from tab %i, a feature's tab shows its first screen, and what opens there next stays",
  async (from) => {
    reducerRegistry.register("system", "navigation", navigationReducer);
    reducerRegistry.replaceReducers();
    store.dispatch(setTabList(["home", "inbox"]));
    register("page", () => () => null);
    const stack = { children: [{ name: "page" }] };
    await setRoot({ bottomTabs: { id: "BottomTabs", children: [stack, stack] } });
    goToTab(from === 0 ? "home" : "inbox");
    await navigate(firstOf(1), page);
    await showModal(page);

    goToTab("inbox");
    expect(currentTree()).toMatchObject({ selectedTab: 1, modals: [], tabs: [[{}], [{}]] });
    await navigate(firstOf(1), page);
    await new Promise((resolve) => setTimeout(resolve, 200));
    expect(currentTree()).toMatchObject({ selectedTab: 1, tabs: [[{}], [{}, {}]] });
  },
);
