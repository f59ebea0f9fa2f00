/** Returns a page with this piece of HTML, in the app's font. */
export const messagePage = (message: string): string => `<!doctype html>
<meta charset="utf-8">
<style>
* { font-family: "Source Sans Pro", Arial, sans-serif, "思源黑體"; font-size: 16px }
html, body { margin: 0; font-weight: normal; line-height: 1.5; color: #4c4c4c; overflow-wrap: break-word }
body > :first-child { margin-top: 0 }
a { color: #494df4 }
</style>
${message}
<div style="height: 32px"></div>`;
