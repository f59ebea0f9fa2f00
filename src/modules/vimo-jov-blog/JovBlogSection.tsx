// A section with the health news for the home screen, which doesn't show it today.
import { useEffect } from "react";
import { useDispatch, useSelector } from "react-redux";
import { GOOGLE_ANALYTICS_EVENTS } from "@/framework/actionTypes";
import { getLanguage } from "@/framework/system/getLanguage";
import { t } from "@/framework/texts";
import { Card } from "@/src/components/Card";
import { CardSection, type HomeSectionProps } from "@/src/components/CardSection";
import { trackReadHealthNews } from "@/src/shared/analytics/actions/analyticsEvents";
import { withCategoryLabels } from "@/src/shared/articles/transformJovBlog";
import { fetchJovBlogRequest } from "./actions/JovBlogActions";
import { onPressCard, onPressSeeMore } from "./actions/openJovBlog";
import { definition } from "./definition";
import * as selectors from "./selectors";
import "./texts";

export function JovBlogSection({ updateHomeComponent }: HomeSectionProps) {
  const dispatch = useDispatch();
  const language = useSelector(getLanguage);
  const articles = useSelector(selectors.getJovBlogDataForHome);
  const cards = withCategoryLabels(articles, useSelector(selectors.getCategoryLabels), language);
  useEffect(() => {
    dispatch(fetchJovBlogRequest());
  }, [dispatch]);

  const title = t("UI_JOV_BLOG_TITLE");
  function open(uid: string, articleTitle: string, category: string): void {
    const event = { event: "trackEvent", eventCategory: "blog", eventAction: category };
    dispatch({ type: GOOGLE_ANALYTICS_EVENTS, payload: { ...event, eventLabel: `${uid} - ${articleTitle}` } });
    trackReadHealthNews(category, uid, articleTitle);
    onPressCard(language, uid, title);
  }
  return (
    <CardSection
      updateHomeComponent={updateHomeComponent}
      moduleName={definition.moduleName}
      priority={useSelector(selectors.getHomeComponentPriority)}
      hasCurve={useSelector(selectors.getHomeComponentCurveBg)}
      title={title}
      more={t("UI_CARD_SECTION_SEEMORE")}
      onPressSeeMore={() => onPressSeeMore(language)}
      placeholders={2}
      isEmpty={cards.length === 0}
    >
      {cards.map(({ uid, title: articleTitle, category, src }) => (
        <Card key={uid} cardId={uid} imageSource={src?.uri} category={category} title={articleTitle} onPress={open} />
      ))}
    </CardSection>
  );
}
