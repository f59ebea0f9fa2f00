// The first screen after a launch and after a sign-out. So far it only leads to the sign-in.
import { View } from "react-native";
import { useDispatch, useSelector } from "react-redux";
import { bindScreenInfo } from "@/framework/navigation/screenInfo";
import { getLanguage } from "@/framework/system/systemConfigSelectors";
import { t } from "@/framework/texts";
import { getIsLogin } from "@/net/auth/authSelectors";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { VimoButton } from "@/vimo-mobile-stylesheet/VimoButton";
import { beforeLoginRedirect, TARGET_LOGIN, TARGET_PASSCODE } from "../actions/requests";
import { definition } from "../definition";

function BeforeLoginScreen({ componentId }: { componentId: string }) {
  const dispatch = useDispatch();
  const isLogin = useSelector(getIsLogin);
  const locale = useSelector(getLanguage);
  const label = t(isLogin ? "UI_BEFORE_LOGIN_UNLOCK" : "UI_BEFORE_LOGIN_LOGIN_OR_REGISTER", { locale });
  const target = isLogin ? TARGET_PASSCODE : TARGET_LOGIN;
  return (
    <View style={styles.screen}>
      <VimoButton fullWidth label={label} onPress={() => dispatch(beforeLoginRedirect({ componentId, target }))} />
    </View>
  );
}
BeforeLoginScreen.displayName = "BeforeLoginScreen";

export const beforeLoginScreen = bindScreenInfo(definition.moduleName, "beforeLogin")(BeforeLoginScreen);

const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: "flex-end", padding: 24, backgroundColor: "$white" },
});
