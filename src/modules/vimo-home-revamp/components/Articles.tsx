// The health articles in the sheet. `vimo-jov-blog` fetches them.
import { useEffect, useMemo, useState } from "react";
import { useSelector } from "react-redux";
import { getLanguage } from "@/framework/system/getLanguage";
import { t } from "@/framework/texts";
import { onPressCard, onPressSeeMore } from "@/src/modules/vimo-jov-blog/actions/openJovBlog";
import { getAllJovBlogData, getCategoryLabels } from "@/src/modules/vimo-jov-blog/selectors";
import { withGaClickBanner } from "@/src/shared/analytics/actions/withGaClickBanner";
import { withGaClickCtaBtn } from "@/src/shared/analytics/actions/withGaClickCtaBtn";
import { transformJovBlog, withCategoryLabels } from "@/src/shared/articles/transformJovBlog";
import { ArticleCardBanner, sortNewestFirst } from "@/vimo-mobile-stylesheet/ArticleCardBanner";

const cardStyle = { width: 343 };

interface Props {
  cmsProfile: readonly string[];
  autoplay: boolean;
}

export function Articles({ cmsProfile, autoplay }: Props) {
  const language = useSelector(getLanguage);
  const articles = useSelector(getAllJovBlogData);
  const labels = useSelector(getCategoryLabels);
  const [index, setIndex] = useState(0);
  const cards = useMemo(() => {
    const open = (uid: string, title: string) =>
      withGaClickBanner({ title, cmsProfile, action: "click", onPress: () => onPressCard(language, uid, title) });
    const all = withCategoryLabels(transformJovBlog(articles, open), labels, language);
    return sortNewestFirst(
      all.map((card) => ({
        ...card,
        readTimeText: t("UI_ARTICLE_BLOGS_READ_TIME", { locale: language, minutes: card.readTime }),
      })),
    );
  }, [articles, labels, language, cmsProfile]);

  const title = cards[index]?.title;
  useEffect(() => {
    withGaClickBanner({ title, cmsProfile, action: "display", isGaScreenIdWithoutOverlay: true });
  }, [title, cmsProfile]);

  const seeAll = t("UI_ARTICLE_BLOGS_SEE_ALL_TITLE");
  const showAll = () =>
    withGaClickCtaBtn({
      gaText: `${t("UI_ARTICLE_BLOGS_TITLE")} - ${seeAll}`,
      onPress: () => onPressSeeMore(language),
    });
  return (
    <ArticleCardBanner
      articleCards={cards}
      cardStyle={cardStyle}
      seeAllTitle={seeAll}
      viewAllOnPress={showAll}
      autoplay={autoplay}
      onSwipe={setIndex}
    />
  );
}
