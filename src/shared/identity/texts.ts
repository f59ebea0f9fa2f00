// The login feature's texts. Other features show some of them, too.
import { mergeTexts } from "@/framework/texts";
import "@/framework/buttonTexts";

const texts = mergeTexts({
  en: {
    VIMO_APP_TITLE: "Vimo by JOV",
    UI_ERROR_NETWORK_NOT_REACHABLE:
      "There is a network connection issue detected. Please retry and confirm you are connected to internet.",
    UI_ERROR_REFRESH_TOKEN_FAILED: "Your login session has expired, please try to login again.",
    UI_ERROR_SIGN_IN_FAILED: "We couldn't sign you in. Please try again.",
    UI_USER_PROFILE_APP_VERSION: "Version",
    UI_LOCAL_VIMO_AUTH_PASSCODE_ENTER_PASSCODE_TITLE: "Enter your PIN",
    UI_LOCAL_AUTH_VIMO_PASSCODE_ENTER_PASSCODE_SUBTITLE: "Login",
    UI_LOCAL_AUTH_VIMO_PASSCODE_SET_PASSCODE_TITLE: "Create PIN",
    UI_LOCAL_AUTH_VIMO_PASSCODE_SET_PASSCODE_SUBTITLE:
      "Please enter a 6-digit PIN\n\nFor security reasons, this PIN is to enable two-factor authentication for your login.",
    UI_LOCAL_AUTH_VIMO_PASSCODE_CONFIRM_PASSCODE_TITLE: "Confirm PIN",
    UI_LOCAL_AUTH_VIMO_PASSCODE_CONFIRM_PASSCODE_SUBTITLE:
      "Please re-enter the 6-digit PIN\n\nFor security reasons, this PIN is to enable two-factor authentication for your login.",
    UI_LOCAL_VIMO_AUTH_PASSCODE_FOGOTTEN_MESSAGE: "I have forgotten my PIN",
    UI_LOCAL_AUTH_PASSCODE_ERROR_MESSAGE: "Incorrect passcode",
    UI_LOCAL_AUTH_PASSCODE_MISMATCH_MESSAGE: "Passcodes did not match.\nTry again.",
    UI_LOCAL_AUTH_PASSCODE_PIN_ERROR_RULE_SECUENTIAL_DIGITS: "Passcode must not be a sequence of digits",
    UI_LOCAL_AUTH_PASSCODE_PIN_ERROR_RULE_FOUR_DIGITS: "Passcode must not contain more than 4 identical digits",
    UI_LOCAL_AUTH_PASSCODE_ENABLE_FINGERPRINT_LOGIN: "Enable Fingerprint Login",
    UI_LOCAL_AUTH_PASSCODE_ENABLE_FACE_ID_LOGIN: "Enable Face ID Login",
    UI_LOCAL_AUTH_PASSCODE_FINGERPRINT_LOGIN: "Fingerprint Login",
    UI_LOCAL_AUTH_PASSCODE_FACE_ID_LOGIN: "Face ID Login",
    UI_LOCAL_AUTH_PASSCODE_FINGERPRINT_LOGIN_TITLE: "Authentication Required",
    UI_LOCAL_AUTH_PASSCODE_FINGERPRINT_LOGIN_DESC: "Touch sensor",
    UI_LOCAL_AUTH_PASSCODE_FINGERPRINT_HELP: "Fingerprint Help",
    UI_LOCAL_AUTH_PASSCODE_TRY_AGAIN: "Try Again",
    UI_LOCAL_AUTH_PASSCODE_TOO_MANY_ATTEMPT: "Too many attempts. Try again later.",
    UI_LOCAL_AUTH_PASSCODE_BIOMETRIC_NOT_SUPPORT_ERROR_TITLE: "Error",
    UI_LOCAL_AUTH_PASSCODE_CONFIRM_FORGOT_MESSAGE:
      "If you have forgotten your access code, please log in again to set-up a new access code. If you confirm, you will be logged out.",
    UI_LOCAL_AUTH_PASSCODE_PASSCODE_FAILED_TOO_MANY_TIMES_MESSAGE:
      "Sorry, the access code has been entered incorrectly too many times, you need to log in again.",
    UI_DEEPLINK_NAVIGATION_ERROR_TITLE: "The selected service is unavailable",
    UI_DEEPLINK_NAVIGATION_ERROR_CONTENT:
      "You may not be eligible for the selected service, or it is currently unavailable.  Please contact our Customer Service Hotline if you require urgent assistance.",
    UI_USER_PROFILE_SIGN_OUT_ALERT_MESSAGE: "Would you like to sign out?",
    UI_POLICIES_LATE: "Your policies are still on their way",
    UI_POLICIES_LATE_MESSAGE: "What you have just added will show here once the app has loaded it.",
    UI_WELCOME_TITLE: "Welcome to Vimo by JOV",
    UI_WELCOME_VIMO_LOGIN: "Login",
    UI_VIMO_WELCOME_CREATE_ACCOUNT: "Registration",
    UI_WELCOME_VIMO_LOGIN_BTN: "LOGIN",
    UI_VIMO_WELCOME_CREATE_ACCOUNT_BTN: "REGISTER",
  },
  zh: {
    VIMO_APP_TITLE: "Vimo by JOV",
    UI_ERROR_NETWORK_NOT_REACHABLE: "我們發現網絡連接出現了問題。請確認手機聯網後再試。",
    UI_ERROR_REFRESH_TOKEN_FAILED: "登入連線逾時，請重新登入",
    UI_ERROR_SIGN_IN_FAILED: "我們未能為您登入，請再試一次。",
    UI_USER_PROFILE_APP_VERSION: "版本",
    UI_LOCAL_VIMO_AUTH_PASSCODE_ENTER_PASSCODE_TITLE: "輸入您的編碼",
    UI_LOCAL_AUTH_VIMO_PASSCODE_ENTER_PASSCODE_SUBTITLE: "登錄",
    UI_LOCAL_AUTH_VIMO_PASSCODE_SET_PASSCODE_TITLE: "設定編碼",
    UI_LOCAL_AUTH_VIMO_PASSCODE_SET_PASSCODE_SUBTITLE:
      "請輸入6位數字的編碼\n\n為保障客戶，此編碼會用作您登入的雙重驗證。",
    UI_LOCAL_AUTH_VIMO_PASSCODE_CONFIRM_PASSCODE_TITLE: "確認編碼",
    UI_LOCAL_AUTH_VIMO_PASSCODE_CONFIRM_PASSCODE_SUBTITLE:
      "請再次輸入6位數字的編碼\n\n為保障客戶，此編碼會用作您登入的雙重驗證。",
    UI_LOCAL_VIMO_AUTH_PASSCODE_FOGOTTEN_MESSAGE: "我忘記了我的編碼",
    UI_LOCAL_AUTH_PASSCODE_ERROR_MESSAGE: "密碼不正確。",
    UI_LOCAL_AUTH_PASSCODE_MISMATCH_MESSAGE: "密碼不符。請再試。",
    UI_LOCAL_AUTH_PASSCODE_PIN_ERROR_RULE_SECUENTIAL_DIGITS: "密碼不能是一個數字序列",
    UI_LOCAL_AUTH_PASSCODE_PIN_ERROR_RULE_FOUR_DIGITS: "密碼不能包含超過4個相同的數字",
    UI_LOCAL_AUTH_PASSCODE_ENABLE_FINGERPRINT_LOGIN: "啟用指紋登入",
    UI_LOCAL_AUTH_PASSCODE_ENABLE_FACE_ID_LOGIN: "啟用面孔辨識登入",
    UI_LOCAL_AUTH_PASSCODE_FINGERPRINT_LOGIN: "指紋登入",
    UI_LOCAL_AUTH_PASSCODE_FACE_ID_LOGIN: "臉部辨識登入",
    UI_LOCAL_AUTH_PASSCODE_FINGERPRINT_LOGIN_TITLE: "需要驗證",
    UI_LOCAL_AUTH_PASSCODE_FINGERPRINT_LOGIN_DESC: "指紋傳感器",
    UI_LOCAL_AUTH_PASSCODE_FINGERPRINT_HELP: "指紋支援",
    UI_LOCAL_AUTH_PASSCODE_TRY_AGAIN: "請再嘗試",
    UI_LOCAL_AUTH_PASSCODE_TOO_MANY_ATTEMPT: "太多的嘗試，稍後再試",
    UI_LOCAL_AUTH_PASSCODE_BIOMETRIC_NOT_SUPPORT_ERROR_TITLE: "錯誤",
    UI_LOCAL_AUTH_PASSCODE_CONFIRM_FORGOT_MESSAGE:
      "如果您忘記了密碼，請重新登錄建立一個新的密碼。如果您確認，您將被登出此賬戶。",
    UI_LOCAL_AUTH_PASSCODE_PASSCODE_FAILED_TOO_MANY_TIMES_MESSAGE: "對不起，訪問代碼輸入錯誤次數太多，您需要再次登錄。",
    UI_DEEPLINK_NAVIGATION_ERROR_TITLE: "無法使用所選服務",
    UI_DEEPLINK_NAVIGATION_ERROR_CONTENT:
      "您可能不符合所選服務的資格，或該服務暫時無法使用。 如需緊急協助，請致電我們的客戶服務熱線。",
    UI_USER_PROFILE_SIGN_OUT_ALERT_MESSAGE: "您想登出嗎？",
    UI_POLICIES_LATE: "您的保單仍在載入中",
    UI_POLICIES_LATE_MESSAGE: "載入完成後，您剛加入的保單便會在此顯示。",
    UI_WELCOME_TITLE: "Vimo by JOV 歡迎您！",
    UI_WELCOME_VIMO_LOGIN: "登入",
    UI_VIMO_WELCOME_CREATE_ACCOUNT: "註冊",
    UI_WELCOME_VIMO_LOGIN_BTN: "登入",
    UI_VIMO_WELCOME_CREATE_ACCOUNT_BTN: "註冊",
  },
});

declare module "@/framework/texts" {
  interface KnownTexts extends Readonly<typeof texts> {}
}
