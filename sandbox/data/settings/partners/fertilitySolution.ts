// A partner's page with everything that such a page can show.
import type { Texts } from "../../configuration";
import { pageLink, pageLinkTexts } from "../pageLink";

/** Calls the centre's nurses. */
const callCentre = {
  host: "vimo-my-privileges",
  pathname: "make-call",
  query: { contactNumber: "+852 2810 0066" },
};

/**
 * These entries are used twice: as the results of the treatments dropdown, and through explain as
 * one popup each, with the entry's id as optionId. A treatment added here gets both. value lists
 * the options it belongs to, and these strings must match the option values in that section. With
 * "1" for women the matches are checkup and eggfreezing, with "2" for men checkup and semen. No
 * entry has "3" for children, and the section's empty text speaks of that case.
 */
const treatments = [
  {
    id: "checkup",
    value: ["1", "2"],
    icon: "images/icon_stethoscope.png",
    title: { en: "Fertility check-up", zh: "生育能力檢查" },
    desc: { en: "Blood test, ultrasound and a doctor's advice", zh: "驗血、超聲波及醫生意見" },
  },
  {
    id: "eggfreezing",
    value: ["1"],
    icon: "images/icon_heart.png",
    title: { en: "Egg freezing", zh: "雪卵" },
    desc: { en: "One cycle, with two years of storage", zh: "一次療程，連兩年儲存" },
  },
  {
    id: "semen",
    value: ["2"],
    icon: "images/icon_health_kit.png",
    title: { en: "Semen analysis", zh: "精液分析" },
    desc: { en: "Results within two working days", zh: "兩個工作天內有結果" },
  },
];

/**
 * Sets up small helpers first and then returns one record that calls them for its links and
 * popups. The helpers give a link one of three forms: a record whose address still holds
 * ${language}, which serves as a deepLink; a finished string for one language, which goes into an
 * href; or a pair of document addresses, which goes into priceLists. treatments and callCentre
 * don't depend on origin, so they are made once outside the function and shared by all calls;
 * treat them as read-only.
 */
export const fertilitySolution = (origin: string) => {
  // name is the last part of a path under partners/fertility, so page("questions", ...) leads to
  // /web/${language}/partners/fertility/questions with the language still open. Pages outside that
  // folder, such as the privacy policy, call pageLink themselves. The two texts become the link's
  // label, in the order English, Chinese.
  const page = (name: string, en: string, zh: string) => pageLink(origin, `partners/fertility/${name}`, { en, zh });
  /** Returns a link to the centre's booking page for one treatment. */
  const book = (treatment: string, en: string, zh: string) => {
    // Only the treatment is encoded, because it may contain spaces: "A class for parents" becomes
    // A%20class%20for%20parents. ${jovId} has to stay outside encodeURIComponent, which would turn
    // it into %24%7BjovId%7D and so destroy the placeholder. The backslash keeps it from being
    // read as a variable here.
    const query = `treatment=${encodeURIComponent(treatment)}&customer=\${jovId}`;
    // treatment goes to the booking page, while en and zh are only the label, so they may differ:
    // the family plan is booked as "The family plan" and labelled "Family plan". The treatment is
    // the same text in both languages, since one address serves both.
    return pageLink(origin, `partners/fertility?${query}`, { en, zh });
  };
  // Label for the page behind preparation. In a text the link has to be a finished string, so
  // pageLinkTexts writes the language into the address; its encoding would spoil a ${language}
  // placeholder. The query has the form url=...&label=How+to+prepare, and the ampersand between
  // the two parts must be written as an HTML entity inside an href. Ampersands within the values
  // are percent-encoded by then, so the replacement touches just the separator. Pass the language
  // of the surrounding text, as in preparation("zh") within zh.
  const toPrepare = { en: "How to prepare", zh: "如何準備" };
  /** Returns the address for a link inside an HTML text. */
  const preparation = (lang: keyof Texts) =>
    pageLinkTexts(origin, "partners/fertility/preparation", toPrepare)[lang].replaceAll("&", "&amp;");
  // Both languages use the same file name and differ only in the folder, so a price list needs a
  // PDF in each. priceList("check-ups") ends in /en/check-ups.pdf for English and
  // /zh/check-ups.pdf for Chinese.
  const priceList = (name: string): Texts => {
    // Here the language is filled in at once. The nutrition PDF further down is different: its
    // pdfUrl is one string that keeps ${language} as a placeholder.
    const address = (lang: string) => `${origin}/api/generic/documents/${lang}/${name}.pdf`;
    return { en: address("en"), zh: address("zh") };
  };
  // Makes a popup that differs only in its optionId, its title and its booking link; the other
  // texts are shared, so a change here reaches every popup. The English title doubles as the
  // treatment sent to the booking page: explain("eggfreezing", "Egg freezing", "雪卵") books
  // treatment=Egg%20freezing in both languages, and a new wording of the title changes what is
  // sent. hasRemark on the report belongs with the entry in remarks about the Chinese report. The
  // counselling popup adds an id after the spread, equal to that of the counselling service, as
  // explain sets none.
  const explain = (optionId: string, en: string, zh: string) => ({
    optionId,
    icon: "images/icon_stethoscope.png",
    title: { en, zh },
    subtitle: { en: "At the Harbour Fertility Centre", zh: "於海港生育中心" },
    banner: "/assets/images/fertility_solution_img_2_web.jpg",
    desc: {
      en: "<p>A nurse calls you within one working day and finds a time that suits you. Bring your identity card and earlier reports.</p>",
      zh: "<p>護士會於一個工作天內致電，為您安排合適時間。請帶備身份證明文件及以往的報告。</p>",
    },
    checkList: [
      { text: { en: "Advice before and after", zh: "事前及事後諮詢" } },
      { text: { en: "Report in English and Chinese", zh: "中英文報告" }, hasRemark: true },
    ],
    caption: { en: "Valid for six months after your booking", zh: "預約後六個月內有效" },
    remarks: [{ en: "The Chinese report takes three more days.", zh: "中文報告需時多三天。" }],
    btnText: { en: "Book now", zh: "立即預約" },
    deepLink: book(en, en, zh),
    subBtnText: { en: "Call us", zh: "致電我們" },
    subBtnDeepLink: callCentre,
  });
  // Some texts are pieces of one sentence, so their spaces count. enquiryDesc, tel, enquiryDesc2,
  // tel2 and enquiryDesc3 read "Call (tel) in Hong Kong or (tel2) in Macau", and tncDesc with
  // tncDesc2 reads "By booking you accept the terms of the centre and our privacy policy." An
  // entry of banner has a src, a videoUrl with its thumbnail, or a youtubeId for each language,
  // and may lack a caption. In the doctors section value is a single string, while treatments use
  // a list. Section texts and steps may hold HTML, so their links to the preparation page go
  // through preparation.
  return {
    subtitle: { en: "Fertility Solution", zh: "生育方案" },
    subjectDesc: { en: "From the first check-up to your baby", zh: "由首次檢查到寶寶誕生" },
    supportDesc: { en: "Fertility care", zh: "生育支援" },
    icon: "/assets/images/fertility_solution_100.png",
    cardFaceType: "image",
    cardImage: "/assets/images/fertility_solution_img_1_web.jpg",
    lockedIcon: "/assets/images/fertility_solution_100.png",
    deepLinkLock: pageLink(origin, "services/maternitycare", { en: "Fertility Solution", zh: "生育方案" }),
    ctaBtnText: { en: "Go to the centre", zh: "前往中心網站" },
    deepLink: {
      host: "vimo-webview",
      query: {
        url: `${origin}/web/\${language}/partners/fertility?token=\${token}`,
        label: { en: "Fertility Solution", zh: "生育方案" },
        method: "POST",
        requestBody: "from=vimo",
      },
    },
    openingHoursDisplay: {
      en: "Mon to Fri 9:00 – 18:00<br/>Sat 9:00 – 13:00",
      zh: "星期一至五：9:00 – 18:00<br/>星期六：9:00 – 13:00",
    },
    summary: {
      en: "Harbour Fertility Centre cares for couples who wish for a child. As a customer of JOV you pay less for check-ups and treatments, and a nurse stays with you from your first call. Doctors, embryologists and counsellors work under one roof in Central, so that you needn't travel between appointments.",
      zh: "海港生育中心照顧希望懷孕的夫婦。作為 JOV 客戶，您可以優惠價享用檢查及療程，並由護士由首次致電起全程跟進。醫生、胚胎師及輔導員均在中環同一地點駐診，免卻您奔波之苦。",
    },
    more: { en: "More", zh: "更多" },
    less: { en: "Less", zh: "收起" },
    topDownloadSection: {
      title: { en: "Before your visit", zh: "就診之前" },
      items: [
        {
          buttonText: { en: "How to prepare", zh: "如何準備" },
          deepLink: page("preparation", "How to prepare", "如何準備"),
        },
        {
          buttonText: { en: "Questions to ask", zh: "可以問的問題" },
          deepLink: page("questions", "Questions to ask", "可以問的問題"),
        },
      ],
    },
    serviceTitle: { en: "What you get", zh: "您可享有" },
    serviceCards: [
      {
        iconKey: "healthservice/maternity-care",
        title: { en: "A nurse of your own", zh: "專屬護士" },
        desc: { en: "She answers your questions every day until 22:00.", zh: "每日至晚上十時為您解答問題。" },
        buttonText: { en: "Ask her", zh: "向她查詢" },
        deepLink: callCentre,
      },
      {
        icon: "/assets/images/Service-Exclusive-Offers.png",
        title: { en: "20% off treatments", zh: "療程八折" },
        desc: { en: "For you and your spouse", zh: "適用於您及配偶" },
      },
    ],
    buttonRemark: {
      title: { en: "Covered by your policy?", zh: "您的保單有保障嗎？" },
      content: { en: "Some health plans pay for part of the check-up.", zh: "部分醫療計劃會支付部分檢查費用。" },
      icon: "images/icon_shield_2.png",
      btnText: { en: "Look at my policies", zh: "查看我的保單" },
      deepLink: { host: "vimo-home", pathname: "mypolicy" },
    },
    provider: { en: "Provided by Harbour Fertility Centre", zh: "由海港生育中心提供" },
    image: "/assets/images/maternity_services_img_1_web.jpg",
    priceListTitle: { en: "Price lists", zh: "價目表" },
    priceListDesc: { en: "With your discount taken off", zh: "已扣除您的優惠" },
    priceLists: [
      { label: { en: "Check-ups", zh: "檢查" }, link: priceList("check-ups") },
      { label: { en: "Treatments", zh: "療程" }, link: priceList("treatments") },
    ],
    bannerTitle: { en: "Take a look inside", zh: "參觀中心" },
    banner: [
      {
        src: "/assets/images/fertility_solution_img_1_web.jpg",
        caption: { en: "The centre in Central", zh: "中環的中心" },
      },
      {
        videoUrl: `${origin}/videos/fertility-centre.webm`,
        videoThumbnailMobile: `${origin}/videos/fertility-centre.jpg`,
        caption: { en: "Meet the team", zh: "認識我們的團隊" },
      },
      {
        youtubeId: { en: "fertility-en", zh: "fertility-zh" },
        caption: { en: "Your first visit, step by step", zh: "首次就診逐步看" },
      },
      { src: "/assets/images/fertility_solution_img_2_web.jpg" },
      { src: "/assets/images/fertility_solution_img_3_web.jpg", caption: { en: "Rooms to rest in", zh: "休息室" } },
    ],
    section: [
      {
        id: "about",
        title: { en: "How we work", zh: "我們的做法" },
        alertBox: { en: "New customers: please arrive 15 minutes early.", zh: "新客戶請提早15分鐘到達。" },
        subTitle: { en: "One team for both of you", zh: "同一團隊照顧兩位" },
        desc: {
          en: `<p>Your first visit takes an hour. <a href="${preparation("en")}">Read more</a> or call <a href="tel:+85228100066">2810 0066</a>.</p>`,
          zh: `<p>首次就診約需一小時。<a href="${preparation("zh")}">了解更多</a>或致電<a href="tel:+85228100066">2810 0066</a>。</p>`,
        },
      },
      {
        id: "services",
        title: { en: "Around your treatment", zh: "療程以外" },
        serviceSection: {
          desc: { en: "<p>For all who have booked a treatment</p>", zh: "<p>適用於所有已預約療程的客戶</p>" },
          services: [
            {
              id: "counselling",
              icon: "images/icon_support.png",
              title: { en: "Counselling", zh: "輔導" },
              desc: { en: "Two sessions for couples", zh: "兩節伴侶輔導" },
            },
            {
              id: "nutrition",
              icon: "images/health.png",
              title: { en: "Nutrition", zh: "營養" },
              desc: { en: "A plan for each month", zh: "每月飲食計劃" },
              action1: {
                btnText: { en: "Download", zh: "下載" },
                icon: "images/icon_document.png",
                deepLink: {
                  host: "vimo-common",
                  pathname: "/open-pdf",
                  query: {
                    pdfUrl: `${origin}/api/public/documents/\${language}/fertility-nutrition.pdf`,
                    pdfTitle: { en: "Nutrition", zh: "營養" },
                  },
                },
              },
            },
          ],
          popups: [{ ...explain("", "Counselling", "輔導"), id: "counselling" }],
        },
      },
      {
        id: "treatments",
        anchorName: "treatments",
        title: { en: "Find your treatment", zh: "選擇療程" },
        subTitle: { en: "Treatments", zh: "療程" },
        dropdownSection: {
          title: { en: "For whom is it?", zh: "為誰而設？" },
          option: [
            { item: { en: "Women", zh: "女士" }, value: "1" },
            { item: { en: "Men", zh: "男士" }, value: "2" },
            { item: { en: "Children", zh: "兒童" }, value: "3" },
          ],
          resultTitle: { en: "These may suit you", zh: "以下可能適合您" },
          optionResults: treatments,
          optionPopups: treatments.map(({ id, title }) => explain(id, title.en, title.zh)),
          empty: {
            tip: { en: "Nothing for children yet. Ask our nurse.", zh: "暫未有兒童療程，請向護士查詢。" },
            tipIcon: "/assets/images/info-blue@3x.png",
          },
        },
      },
      {
        id: "doctors",
        title: { en: "Doctors with free appointments", zh: "尚有名額的醫生" },
        dropdownSection: {
          option: [{ item: { en: "Women", zh: "女士" }, value: "1" }],
          desc: { en: "<p>They match your choice above.</p>", zh: "<p>按您以上的選擇顯示。</p>" },
          optionResults: [
            {
              id: "lee",
              value: "1",
              icon: "images/icon_stethoscope.png",
              title: { en: "Dr Lee Wing Sze", zh: "李詠詩醫生" },
              desc: { en: "Gynaecology", zh: "婦科" },
            },
            {
              id: "ho",
              value: "2",
              icon: "images/icon_stethoscope.png",
              title: { en: "Dr Ho Ka Fai", zh: "何家輝醫生" },
              desc: { en: "Urology", zh: "泌尿科" },
            },
          ],
          empty: { tip: { en: "All places are taken.", zh: "名額已滿。" }, tipIcon: "/assets/images/info-blue@3x.png" },
        },
      },
      {
        id: "classes",
        title: { en: "Classes for parents", zh: "父母課程" },
        dropdownSection: {
          isOptionHorizontal: true,
          optionResults: [
            {
              id: "birth",
              icon: "images/icon_heart.png",
              title: { en: "Giving birth", zh: "分娩" },
              desc: { en: "Four evenings in Central", zh: "中環，四個晚上" },
              action1: {
                btnText: { en: "Book", zh: "報名" },
                deepLink: book("A class for parents", "Giving birth", "分娩"),
              },
              action2: { btnText: { en: "Call", zh: "致電" }, deepLink: callCentre },
            },
            {
              id: "baby",
              icon: "images/icon_health_kit.png",
              title: { en: "The first weeks", zh: "最初數週" },
              desc: { en: "Feeding, sleeping, bathing", zh: "餵哺、睡眠、洗澡" },
            },
            {
              id: "firstaid",
              icon: "images/icon_hospital.png",
              title: { en: "First aid for babies", zh: "嬰兒急救" },
              desc: { en: "One Saturday morning", zh: "一個星期六早上" },
            },
          ],
        },
      },
      {
        id: "plan",
        buyPlanSection: {
          thumbnail: "/assets/images/image-menopause-plan.png",
          title: { en: "Family plan", zh: "伴侶檢查計劃" },
          desc: { en: "Check-ups for both of you, every year", zh: "每年為兩位提供檢查" },
          btnText: { en: "Choose plan", zh: "選擇計劃" },
          deepLink: book("The family plan", "Family plan", "伴侶檢查計劃"),
        },
      },
    ],
    stepSection: {
      title: { en: "How to use it", zh: "使用方法" },
      list: [
        {
          item: {
            en: 'Call <a href="tel:852 2810 0066">2810 0066</a> and name your policy number.',
            zh: '致電<a href="tel:852 2810 0066">2810 0066</a>並提供保單號碼。',
          },
        },
        { item: { en: "The nurse finds a time for your first visit.", zh: "護士為您安排首次就診時間。" } },
        {
          item: {
            en: `Bring your identity card. <a href="${preparation("en")}">What else?</a>`,
            zh: `帶備身份證明文件。<a href="${preparation("zh")}">還有甚麼？</a>`,
          },
        },
      ],
      remark: { en: "Please cancel a day ahead.", zh: "如需取消，請提前一天通知。" },
    },
    remark: {
      title: { en: "Good to know", zh: "溫馨提示" },
      content: [
        { en: "The discount doesn't apply to medicines.", zh: "優惠不適用於藥物。" },
        { en: "The centre is independent of JOV.", zh: "中心獨立於 JOV 營運。" },
      ],
    },
    enquiry: { en: "Questions?", zh: "查詢" },
    enquiryDesc: { en: "Call ", zh: "致電" },
    tel: { en: "852 2519 0000", zh: "852 2519 0000" },
    enquiryDesc2: { en: " in Hong Kong or ", zh: "（香港）或 " },
    tel2: { en: "853 2878 0000", zh: "853 2878 0000" },
    enquiryDesc3: { en: " in Macau", zh: "（澳門）" },
    tncDesc: {
      label: { en: "By booking you accept the ", zh: "預約即表示您接受" },
      title: { en: "terms of the centre", zh: "中心條款" },
      deepLink: page("terms", "Terms of the centre", "中心條款"),
    },
    tncDesc2: {
      label: { en: " and our ", zh: "及我們的" },
      title: { en: "privacy policy", zh: "私隱政策" },
      labelTail: { en: ".", zh: "。" },
      deepLink: pageLink(origin, "privacy", { en: "Privacy policy", zh: "私隱政策" }),
    },
    morePrivileges: { en: "There is more for you", zh: "更多為您而設" },
    morePrivilegesDesc: { en: "Offers and events of this month", zh: "本月優惠及活動" },
    morePrivilegesBtnText: { en: "See offers", zh: "查看優惠" },
    morePrivilegesTab: "offers-tab",
  };
};
