import { lateComponent } from "@/src/utils/lateComponent";
import { JovBlogSection } from "./JovBlogSection";

export const jovBlogSection = lateComponent(() => JovBlogSection, "JovBlogSection");
