/** A policy's page. The app fills in what it knows of the policy. */
export const policyLink = (origin: string) => ({
  host: "vimo-webview",
  query: {
    url: `${origin}/web/\${language}/policy?policyNumber=\${policyNumber}&planCode=\${planCode}&feature=\${featureId}&label=\${label}`,
    label: "${policyName}",
    "headers.Authorization": "Bearer ${token}",
  },
});
