// The surveys that the app knows until the server has sent its settings. The ids belong to the service's project.

export const initialConfig = {
  interceptIdMapping: {
    "poc-notification": "SI_4mTq7VxW2bKc9Rn",
    "poc-help-us-to-improve": "SI_8hYd3PzL6fGs1Ju",
    "poc-five-stars-feedback": "SI_2wNe5CkA9vXo7Mb",
    "profile-feedback": "SI_6rJt1DyQ4pHi8Zg",
    "home-five-stars": "SI_9sBf8UaE3nWl5Tk",
  },
};
