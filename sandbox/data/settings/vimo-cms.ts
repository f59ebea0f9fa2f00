/** Customers have the same before the sign-in and after it. */
export const contentSettings = (origin: string) => ({
  baseUrl: `${origin}/web/\${language}`,
  // They begin with a picture that reaches the top: articles, events, campaigns and services.
  initHideTopBarRegex: "/(health-news|whats-on|services)/[^/?]|/challenge[/?]",
});
