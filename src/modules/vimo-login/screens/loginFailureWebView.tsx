import { bindScreenInfo } from "@/framework/navigation/screenInfo";
import { definition } from "../definition";

/** Hardly anybody is refused, so the page is evaluated when it opens. */
function LoginFailure(props: object) {
  const { LoginFailurePage } = require("./LoginFailurePage") as typeof import("./LoginFailurePage");
  return <LoginFailurePage {...(props as React.ComponentProps<typeof LoginFailurePage>)} />;
}

export const loginFailureWebViewBinding = bindScreenInfo(definition.moduleName, "LoginFailureWebView")(
  LoginFailure,
  null,
);
