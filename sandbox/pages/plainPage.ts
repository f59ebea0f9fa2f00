import { html } from "hono/html";

export const plainPage = (title: string, content: unknown) => html`<!doctype html>
<html lang="en">
  <head>
    <title>${title}</title>
    <meta name="viewport" content="width=device-width, initial-scale=1">
    <style>body { font: 16px/1.5 "Source Sans Pro", Arial, sans-serif; margin: 16px; overflow-wrap: anywhere }</style>
  </head>
  <body>${content}</body>
</html>`;
