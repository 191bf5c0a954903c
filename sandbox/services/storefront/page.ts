/*
 * Wraps a piece of content in the frame that the storefront's pages share: head, style, header,
 * heading and footer. Callers build the content with `html` and pass it in with a title and the
 * name of the action.
 */
import { html, raw } from 'hono/html';

/**
 * Markup that `html` has already escaped. Put into another template it is left as it is, while a
 * plain string would be escaped, so content must have this type.
 */
export type Html = ReturnType<typeof html>;

/**
 * Put in through `raw`, as escaping would spoil quotes or a `>` in a rule. The rule for radio
 * buttons has to undo the full width that all inputs get.
 */
const style = `
  body { margin: 0; font: 16px/1.5 system-ui, sans-serif; color: #1d1d20; background: #fff; }
  header, #footercontent { padding: 20px; text-align: center; background: #1d1d20; color: #fff; }
  header a { color: inherit; text-decoration: none; font-weight: 700; letter-spacing: .3em; }
  .page { max-width: 640px; margin: 0 auto; padding: 20px; }
  h1, h2 { font-weight: 600; }
  h2 { margin: 32px 0 12px; font-size: 18px; }
  label { display: block; margin: 0 0 12px; font-size: 14px; }
  input { display: block; box-sizing: border-box; width: 100%; padding: 12px; font: inherit;
    border: 1px solid #aeb0b4; border-radius: 4px; }
  input[type=radio] { display: inline; width: auto; margin-right: 8px; }
  button { width: 100%; margin-top: 24px; padding: 16px; font: inherit; font-weight: 600;
    color: #fff; background: #1d1d20; border: 0; border-radius: 4px; }
  .line { display: flex; gap: 16px; align-items: center; margin-bottom: 12px; }
  .line img { flex: none; width: 64px; border-radius: 4px; }
  .line span:last-child { margin-left: auto; white-space: nowrap; }
  .grid a { color: inherit; text-decoration: none; }
  .grid { display: grid; grid-template-columns: 1fr 1fr; gap: 16px; }
  .grid img, .product img { width: 100%; border-radius: 4px; }
`;

/** A page of the storefront. Apps that show it look for its action, and add their rules to its style. */
export const page = (title: string, action: string, content: Html) => html`<!doctype html>
<html lang="en">
  <head>
    <meta charset="utf-8">
    <meta name="viewport" content="width=device-width, initial-scale=1">
    <title>${title} | Solvane</title>
  </head>
  <body>
    <style>${raw(style)}</style>
    <header class="site-header"><a href="/">SOLVANE</a></header>
    <main class="page" data-action="${action}">
      <h1 class="page-title">${title}</h1>
      ${content}
    </main>
    <footer id="footercontent" class="site-footer">© Solvane</footer>
  </body>
</html>`;
