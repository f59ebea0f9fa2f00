import { useMemo } from "react";
import { View } from "react-native";
import { useDispatch, useSelector } from "react-redux";
import { globalAppConfigs } from "@/framework/globalAppConfigs";
import type { RootState } from "@/framework/state";
import { t } from "@/framework/texts";
import { withGaClickCtaBtn } from "@/src/shared/analytics/actions/withGaClickCtaBtn";
import { getCustomerFeatures } from "@/src/shared/customer/selectors";
import { openSensitiveDeeplink } from "@/src/shared/links/actions/deepLinkActions";
import { getDeepLinkAddressByFeatureId } from "@/src/shared/policies/selectors";
import { pressServiceIcon } from "@/src/shared/services/pressServiceIcon";
import type { ServiceIcon } from "@/src/shared/services/serviceIcon";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { FeatureSection } from "@/vimo-mobile-stylesheet/FeatureSection";
import { Textlink } from "@/vimo-mobile-stylesheet/Textlink";
import { VimoText } from "@/vimo-mobile-stylesheet/VimoText";
import { getInsuranceIcons, getPartnerIcons } from "./serviceIcons";

const getSeeAllAddress = (state: RootState) => getDeepLinkAddressByFeatureId(state, "seeAll");

function useItems(icons: readonly ServiceIcon[], componentId: string, tag: (icon: ServiceIcon) => string) {
  return useMemo(
    () =>
      icons.map((icon) => ({
        ...icon,
        onPress: () => withGaClickCtaBtn({ gaText: tag(icon), onPress: () => pressServiceIcon(componentId, icon) }),
      })),
    [icons, componentId, tag],
  );
}

const insuranceTag = ({ id, title }: ServiceIcon) => `${id} ${title}`;
const partnerTag = ({ id, title }: ServiceIcon) => `Service Icon Clicked - ${id} ${title}`;

export function MyServices({ componentId }: { componentId: string }) {
  const dispatch = useDispatch();
  const address = useSelector(getSeeAllAddress);
  const insurance = useItems(useSelector(getInsuranceIcons), componentId, insuranceTag);
  const partners = useItems(useSelector(getPartnerIcons), componentId, partnerTag);
  const hasServices = useSelector((state: RootState) => getCustomerFeatures(state).length > 0);
  const [title, seeAll] = [t("UI_MY_SERVICES_TITLE"), t("UI_MY_SERVICES_SEE_ALL_TITLE")];

  const showAll = () =>
    withGaClickCtaBtn({
      gaText: `${title} - ${seeAll}`,
      onPress: () => dispatch(openSensitiveDeeplink(componentId, `${globalAppConfigs().urlScheme}://${address}`)),
    });
  // The header shows even if no service has an icon here: its link opens the list of all services.
  if (!hasServices) return null;
  return (
    <View>
      <View style={styles.header}>
        <VimoText role="heading" name="SmallModuleTitle/LooseContent/Left/MineShaft" wrapperStyle={styles.title}>
          {title}
        </VimoText>
        <Textlink title={seeAll} rightIconKey="functional/arrow-right" onPress={showAll} />
      </View>
      <FeatureSection insuranceFeatures={insurance} healthFeatures={partners} />
    </View>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: "row", flexWrap: "wrap", alignItems: "center", justifyContent: "space-between" },
  title: { flexShrink: 1 },
});
