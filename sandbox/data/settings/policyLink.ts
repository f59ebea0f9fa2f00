/** Returns a link to a policy's web page. The app fills in the placeholders. */
export const policyLink = (origin: string) => ({
  host: "vimo-webview",
  query: {
    url: `${origin}/web/\${language}/policy?policyNumber=\${policyNumber}&planCode=\${planCode}&feature=\${featureId}&label=\${label}`,
    label: "${policyName}",
    "headers.Authorization": "Bearer ${token}",
  },
});
