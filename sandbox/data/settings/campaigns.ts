// The texts and pictures of campaigns that have a page in the app.
import type { Texts } from "../configuration";
import type { IllustrationName } from "../illustrations";

/**
 * Serves as the offer's featureId and as the last part of its web page's path, so both change
 * together with this value.
 */
export const REFERRAL_OFFER = "friendsreferral";

/** Returns a link to the campaign's web page, with the customer's id. */
const campaignPageLink = (origin: string, featureId: string, label: Texts) => ({
  host: "vimo-my-privileges",
  pathname: "my-privileges-offer-detail-web-view",
  query: { featureId, url: `${origin}/web/\${language}/campaigns/${featureId}?customer=\${jovId}`, label },
});

/**
 * All four offers spread this first in their privileges, so an offer can replace a text by setting
 * the same key after it. The English "Call " ends with a space because the number follows it.
 */
const hotline = {
  enquiry: { en: "Questions?", zh: "查詢" },
  enquiryDesc: { en: "Call ", zh: "致電" },
  tel: { en: "852 2519 0000", zh: "852 2519 0000" },
};

/**
 * Wraps each text in a record with the key item and keeps the order of the arguments, which is the
 * order of the steps. steps(a, b) gives the fixed title and the list [{ item: a }, { item: b }].
 */
const steps = (...list: Texts[]) => ({
  title: { en: "How it works", zh: "參加方法" },
  list: list.map((item) => ({ item })),
});

/**
 * Builds the offers' full details first and derives the banner list from them, so an offer is
 * written once and its banner has the same title as its details. origin goes into the addresses
 * here; ${language} and ${jovId} stay in the links as placeholders.
 */
export function campaigns(origin: string) {
  // For pictures that come from the site: picture("trees") gives origin plus
  // /content/pictures/trees-wide.jpg. The type admits only known illustration names. Pictures
  // under /assets/images have no origin in front and don't go through here.
  const picture = (illustration: IllustrationName) => `${origin}/content/pictures/${illustration}-wide.jpg`;
  // The order here is also the order of the banners. Three offers open their own campaign page,
  // built from the same id as their featureId, while womenscare opens the lead-generation path and
  // has no campaign address. isCtaEnabled is false for the survey, which keeps its texts and its
  // banner all the same.
  const offerDetails = [
    {
      featureId: "sportspaoffer",
      privileges: {
        ...hotline,
        image: "/assets/images/my-privileges-offers-header-sports.png",
        providerImageDisabled: true,
        imageTitle: { en: "Run, ride, climb", zh: "跑步、單車、攀石" },
        imageDesc: { en: "We pay if you fall", zh: "萬一受傷，由我們承擔" },
        title: { en: "Three months of accident cover", zh: "三個月意外保障" },
        desc: {
          en: "Up to HK$100,000 for accidents at sport, free for our customers.",
          zh: "運動意外保障高達HK$100,000，客戶免費享用。",
        },
        highlightText: { en: "Only this month", zh: "優惠只限本月" },
        ctaBtnText: { en: "Take part", zh: "立即登記" },
        ctaDeepLink: campaignPageLink(origin, "sportspaoffer", { en: "Accident cover", zh: "意外保障" }),
        isCtaEnabled: true,
        alreadyEnrolled: { en: "You have taken part. Your cover has begun.", zh: "您已登記，保障已生效。" },
        promotionEnded: { en: "This offer has ended.", zh: "此優惠已結束。" },
        stepSection: steps(
          { en: "Tell us which sport you do.", zh: "告訴我們您參與的運動。" },
          { en: "Your cover begins at once and ends by itself.", zh: "保障即時生效，到期自動終止。" },
        ),
      },
    },
    {
      featureId: "gogreensurvey",
      privileges: {
        ...hotline,
        image: picture("trees"),
        providerImageDisabled: true,
        imageGradient: false,
        title: { en: "The green survey", zh: "綠色生活問卷" },
        desc: {
          en: "1,240 customers told us how they travel, eat and save power. As many trees stand on Lantau now.",
          zh: "1,240位客戶分享了出行、飲食及節能習慣，大嶼山亦因此新添同等數目的樹木。",
        },
        ctaBtnText: { en: "Answer", zh: "填寫問卷" },
        ctaDeepLink: campaignPageLink(origin, "gogreensurvey", { en: "The green survey", zh: "綠色生活問卷" }),
        isCtaEnabled: false,
        alreadyEnrolled: { en: "Thank you for your answers.", zh: "多謝您的回覆。" },
        promotionEnded: { en: "The survey has ended.", zh: "問卷已結束。" },
      },
    },
    {
      featureId: REFERRAL_OFFER,
      campaignKey: "FRIENDS27",
      privileges: {
        ...hotline,
        image: "/assets/images/my-privileges-offers-header-referral.png",
        providerImageDisabled: true,
        imageTitle: { en: "Good for two", zh: "好友同享" },
        imageDesc: { en: "HK$200 for each of you", zh: "每位可獲HK$200" },
        title: { en: "Bring your friends", zh: "推薦好友" },
        desc: {
          en: "Get a code and share it. When a friend buys a policy with it, you both get a voucher.",
          zh: "領取推薦碼並分享給好友。好友憑碼投保，雙方均可獲贈禮券。",
        },
        ctaBtnText: { en: "Get my code", zh: "領取推薦碼" },
        ctaDeepLink: campaignPageLink(origin, REFERRAL_OFFER, { en: "Bring your friends", zh: "推薦好友" }),
        isCtaEnabled: true,
        isReferralBtn: true,
        shareBtnText: { en: "Share my code", zh: "分享推薦碼" },
        shareMessageId: "friendsReferral",
        referralApiUrl: `${origin}/api/referrals`,
        alreadyEnrolled: { en: "You have taken part.", zh: "您已參加。" },
        promotionEnded: { en: "This offer has ended.", zh: "此優惠已結束。" },
        stepSection: steps(
          { en: "Get your code, and share it with your friends.", zh: "領取推薦碼，並分享給好友。" },
          { en: "Your friend enters it when buying a policy.", zh: "好友投保時輸入推薦碼。" },
          { en: "Both vouchers come by e-mail within 14 days.", zh: "雙方的禮券於14日內以電郵送達。" },
        ),
      },
    },
    {
      featureId: "womenscare",
      privileges: {
        ...hotline,
        imageLocale: { en: picture("lumora"), zh: picture("lumora") },
        imageTitle: { en: "For her", zh: "為她而設" },
        imageDesc: { en: "One talk, no obligation", zh: "輕鬆了解，無須承諾" },
        title: { en: "Lumora for women", zh: "瑩嵐女性保障" },
        desc: {
          en: "Cover for illnesses that women get more often. A consultant finds the plan that suits you.",
          zh: "針對女性常見疾病的保障，由顧問為您挑選合適計劃。",
        },
        ctaBtnText: { en: "Call me back", zh: "請聯絡我" },
        ctaDeepLink: {
          host: "vimo-my-privileges",
          pathname: "lead-generation",
          query: { leadSource: "offerpage" },
        },
        isCtaEnabled: true,
        alreadyEnrolled: { en: "We'll call you soon.", zh: "我們會盡快聯絡您。" },
        promotionEnded: { en: "This offer has ended.", zh: "此優惠已結束。" },
        stepSection: steps(
          { en: "Tell us when we may call.", zh: "告訴我們方便致電的時間。" },
          { en: "A consultant explains the plans in your language.", zh: "顧問以您選擇的語言講解各項計劃。" },
          { en: "Take your time. You sign nothing until you have decided.", zh: "您可慢慢考慮，決定後才簽署文件。" },
        ),
        navTitle: { en: "Lumora", zh: "瑩嵐" },
      },
    },
  ];
  // An offer with a navTitle gets no banner. The test looks for the key and not its value, so even
  // navTitle: undefined would leave an offer out. Of the four offers womenscare drops out, and
  // sportspaoffer, gogreensurvey and friendsreferral remain, each cut down to its featureId and
  // title.
  const offerBanner = offerDetails
    .filter(({ privileges }) => !("navTitle" in privileges))
    .map(({ featureId, privileges }) => ({ featureId, title: privileges.title }));
  return { offerDetails, offerBanner };
}
