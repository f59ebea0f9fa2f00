import { actionRegistry, homeComponentRegistry, reducerRegistry, sagaRegistry } from "@/framework/registries";
import { fetchJovBlogRequest } from "./actions/JovBlogActions";
import { onPressCard, onPressSeeMore } from "./actions/openJovBlog";
import { configReducer, definition } from "./definition";
import { jovBlogSection } from "./lazyViews";
import { jovBlogReducer } from "./reducers/jovBlogReducer";
import { jovBlogSaga } from "./sagas/jovBlogSaga";
import { getCategoryLabels, getJovBlogDataForHome, getJovBlogError } from "./selectors";
import "./texts";

export { appendServerConfig } from "./definition";

const { moduleName } = definition;

/** The operations that other features find under this feature's name. */
const operations = {
  getJovBlogError,
  getJovBlogDataForHome,
  fetchJovBlogRequest,
  onPressCard,
  onPressSeeMore,
  getCategoryLabels,
};

export function init(): void {
  reducerRegistry.register(moduleName, "config", configReducer);
  reducerRegistry.register(moduleName, "jovBlog", jovBlogReducer);
  sagaRegistry.register(moduleName, "jovBlog", jovBlogSaga);
  homeComponentRegistry.register(moduleName, jovBlogSection, 390);
  for (const [name, operation] of Object.entries(operations)) actionRegistry.register(moduleName, name, operation);
}
