import { bindScreenInfo } from "@/framework/navigation/screenInfo";
import { definition } from "../definition";

/** What web pages need is evaluated when the first one opens. */
function LoginWebView(props: object) {
  const { LoginPage } = require("./LoginPage") as typeof import("./LoginPage");
  return <LoginPage {...(props as React.ComponentProps<typeof LoginPage>)} />;
}

export const loginWebViewScreenBinding = bindScreenInfo(definition.moduleName, "login")(LoginWebView, null);
