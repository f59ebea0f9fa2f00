// The card of a partner service, for lists of services.
import { Image, View, type ViewStyle } from "react-native";
import { useDispatch, useSelector } from "react-redux";
import { GOOGLE_ANALYTICS_EVENTS } from "@/framework/actionTypes";
import { emptyList } from "@/framework/empty";
import { actionRegistry } from "@/framework/registries";
import type { RootState } from "@/framework/state";
import { deepLinkFormat } from "@/net/deepLinkFormat";
import { AssetPicture } from "@/src/components/AssetPicture";
import { updateReadState } from "@/src/shared/customer/actions/readStateActions";
import { getNewReadStateObj, isShowRedDot } from "@/src/shared/customer/newMarks";
import { getReadStateIsLoaded } from "@/src/shared/customer/selectors";
import { openIfPossible } from "@/src/utils/openIfPossible";
import { JovText } from "@/vimo-mobile-stylesheet/app/JovText";
import { JovTouchableWithoutFeedback } from "@/vimo-mobile-stylesheet/app/jovTouchables";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { privilegesImageMap } from "../privilegesImageMap";
import * as read from "../privilegesSelectors";
import { getPrivilegesSource, type PrivilegesSource } from "../privilegesSource";
import { PrivilegesPicture } from "./PrivilegesPicture";

interface Props {
  featureId: string;
  moduleName: string;
  isLocked?: boolean;
  screenId?: string;
  /** The name of the analytics event for a press. "trackEvent" by default. */
  gaEvent?: string;
  gaScreenId?: string;
  passStyles?: ViewStyle;
}

function getHasRedDot(state: RootState, featureId: string): boolean {
  const features = actionRegistry.getActionByName("getPartnerFeatures")?.(state) ?? emptyList;
  const feature = features.find(({ id, groupIds }) => id === featureId && groupIds?.includes("myPrivileges"));
  if (!feature?.enableNewFeatureDot) return false;
  return feature.isAlwaysShowDot || (getReadStateIsLoaded(state) && isShowRedDot(featureId));
}

/**
 * Returns the link that a press opens: `cardDeeplink` if the settings have one, even for locked cards. Otherwise locked
 * cards open `deepLinkLock`, and the others open the partner's page.
 */
function linkOf(source: PrivilegesSource, moduleName: string, isLocked: boolean): string {
  const cardDeeplink = read.getCardDeeplink(source);
  if (cardDeeplink) return deepLinkFormat(cardDeeplink, source.language);
  if (isLocked) return deepLinkFormat(read.getDeepLinkLock(source));
  return deepLinkFormat({ host: "vimo-my-privileges", pathname: "details-view", query: { moduleName } });
}

function PictureFace({ source, title }: { source: PrivilegesSource; title: string }) {
  const picture = privilegesImageMap.get(read.getCardImage(source));
  return (
    <>
      {picture ? <Image source={picture} style={styles.picture} resizeMode="cover" /> : null}
      <View style={styles.caption}>
        <JovText style={styles.title}>{title}</JovText>
        <PrivilegesPicture name="/images/arrow.png" style={styles.arrow} />
      </View>
    </>
  );
}

export function CardView({ featureId, moduleName, isLocked = false, passStyles, ...analytics }: Props) {
  const { screenId, gaEvent = "trackEvent", gaScreenId = screenId } = analytics;
  const dispatch = useDispatch();
  const source = useSelector((state: RootState) => getPrivilegesSource(state, moduleName));
  const hasRedDot = useSelector((state: RootState) => getHasRedDot(state, featureId));
  const title = read.getTitle(source);
  const icon = isLocked ? read.getLockedIcon(source) : read.getIcon(source);
  const hasPicture = read.getCardFaceType(source) === "image" && Boolean(read.getCardImage(source));

  const cardClickHandler = () => {
    dispatch(updateReadState(getNewReadStateObj(featureId, true)));
    const eventAction = `${title} - ${moduleName}`;
    const payload = { event: gaEvent, eventCategory: "services", eventAction, eventLabel: gaScreenId };
    dispatch({ type: GOOGLE_ANALYTICS_EVENTS, payload });
    openIfPossible(linkOf(source, moduleName, isLocked), "app");
  };
  return (
    <JovTouchableWithoutFeedback gaEnabled gaText={title} onPress={cardClickHandler}>
      <View style={[styles.card, passStyles]}>
        {hasPicture ? (
          <PictureFace source={source} title={title} />
        ) : (
          <View style={styles.texts}>
            {hasRedDot ? <View style={styles.dot} /> : null}
            {icon ? <AssetPicture name={icon} style={styles.icon} /> : null}
            <JovText style={styles.title}>{title}</JovText>
            <JovText numberOfLines={2}>{read.getSubTitle(source)}</JovText>
          </View>
        )}
      </View>
    </JovTouchableWithoutFeedback>
  );
}

const styles = StyleSheet.create({
  card: { width: 255, height: 200, borderRadius: 8, overflow: "hidden", backgroundColor: "$white" },
  picture: { width: 255, height: 102 },
  caption: { flexDirection: "row", alignItems: "center", padding: 16 },
  arrow: { width: 16, height: 16 },
  texts: { padding: 16 },
  icon: { width: 60, height: 60, marginBottom: 8 },
  title: { flex: 1, fontSize: 16, lineHeight: 22, fontWeight: "600", color: "#333333" },
  dot: { position: "absolute", top: 8, right: 8, width: 6, height: 6, borderRadius: 3, backgroundColor: "#c91432" },
});
