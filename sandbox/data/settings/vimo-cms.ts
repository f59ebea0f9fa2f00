/** Used in both configurations, before and after the sign-in. */
export const contentSettings = (origin: string) => ({
  baseUrl: `${origin}/web/\${language}`,
  // These pages open without a top bar, since they start with a picture: articles, events, campaigns and services.
  initHideTopBarRegex: "/(health-news|whats-on|services)/[^/?]|/challenge[/?]",
});
