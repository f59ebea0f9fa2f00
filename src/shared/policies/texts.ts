import { mergeTexts } from "@/framework/texts";

const texts = mergeTexts({
  en: {
    UI_INSURANCE_SECTION_TITLE: "Insurance Services",
    UI_INSURANCE_POLICY_HEADER: "Please select your policy:",
    UI_INSURANCE_POLICY_TITLE: "My Policy",
    UI_INSURANCE_VIEW_LEAFLET_TITLE: "View Leaflet",
    UI_INSURANCE_FEATURE_NO_POLICY_TITLE: "Policy Ineligible\n",
    UI_INSURANCE_FEATURE_NO_POLICY:
      "Sorry you do not have any policy that is eligible for the selected service, please enjoy other features on Vimo by JOV.\n\nFor enquiries, please contact our Customer Service Hotline. (Ref. code Error 001)",
    UI_INSURANCE_FEATURE_UNAVAILABLE_TITLE: "System Currently Unavailable\n",
    UI_INSURANCE_FEATURE_UNAVAILABLE:
      "Sorry our system is currently unavailable, please try again later.\n\nFor enquiries, please contact our Customer Service Hotline. (Ref. code Error 002)",
    UI_INSURANCE_REMARKS: "An insured who is not the policy owner can only review Life and Individual Health Policies.",
    UI_INSURANCE_HELPLINE: "If any policy is missing in the above of list, please call following hotlines: ",
    UI_INSURANCE_RENEW_POLICY_HEADER: "Payment Processing",
    UI_INSURANCE_RENEW_POLICY_DESCRIPTION:
      "We are now processing renewal payment for the policy(s) below.  If payment was incomplete or unsuccessful, relevant policy(s) will reappear on the list above within 1-2 hours.",
    UI_INSURANCE_IS_POLICY_OWNER: "As policy owner",
    UI_INSURANCE_IS_INSURED: "As insured",
    UI_INSURANCE_CALL_CUSTOMER_SUPPORT: "Call Customer Support",
    UI_LAPSED_POLICY_HEADER: "Matured / Inactive Policy(s)",
  },
  zh: {
    UI_INSURANCE_SECTION_TITLE: "保險服務",
    UI_INSURANCE_POLICY_HEADER: "請選擇您的保單:",
    UI_INSURANCE_POLICY_TITLE: "我的保單",
    UI_INSURANCE_VIEW_LEAFLET_TITLE: "查閱宣傳單張",
    UI_INSURANCE_FEATURE_NO_POLICY_TITLE: "保單不適用\n",
    UI_INSURANCE_FEATURE_NO_POLICY:
      "抱歉，您沒有任何適用於此服務的保單，請使用Vimo by JOV的其他功能。\n\n如有查詢，請聯絡JOV客戶服務熱線。（參考編號Error 001）",
    UI_INSURANCE_FEATURE_UNAVAILABLE_TITLE: "系統暫時無法使用\n",
    UI_INSURANCE_FEATURE_UNAVAILABLE:
      "抱歉，系統暫時無法使用，請稍後再試。\n\n如有查詢，請聯絡JOV客戶服務熱線。（參考編號Error 002）",
    UI_INSURANCE_REMARKS: "如受保人非保單持有人，則只能查看人壽及個人醫療保障保單。",
    UI_INSURANCE_HELPLINE: "如果有任何保單未能顯示於上述列表中，請致電以下熱線 :",
    UI_INSURANCE_RENEW_POLICY_HEADER: "款項處理中",
    UI_INSURANCE_RENEW_POLICY_DESCRIPTION:
      "我們正在處理下列保單的續保款項。若付款未完成或不成功，相關保單將於 1-2 小時內重新顯示於上方的列表中。",
    UI_INSURANCE_IS_POLICY_OWNER: "您是保單持有人",
    UI_INSURANCE_IS_INSURED: "您是受保人",
    UI_INSURANCE_CALL_CUSTOMER_SUPPORT: "致電客戶服務中心",
    UI_LAPSED_POLICY_HEADER: "期滿 / 失效保單",
  },
});

declare module "@/framework/texts" {
  interface KnownTexts extends Readonly<typeof texts> {}
}
