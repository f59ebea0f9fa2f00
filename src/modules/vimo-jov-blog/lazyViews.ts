import { lazyComponent } from "@/src/utils/lazyComponent";
import { JovBlogSection } from "./JovBlogSection";

export const jovBlogSection = lazyComponent(() => JovBlogSection, "JovBlogSection");
