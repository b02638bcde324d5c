/*
 * Wraps a title and ready-made content in a complete HTML page with one shared style sheet. The
 * style text is put together once, when the module loads, with the accent colour from look.ts.
 * Each call of the page function then adds its own title, content and language.
 */
import { html, raw } from 'hono/html';
import { look } from './look';

/**
 * What the html tag returns, so its markup counts as already escaped. The type keeps plain strings
 * out as content: the template would escape them and show their tags as text.
 */
type Html = ReturnType<typeof html>;

/**
 * This text goes into the page through raw, because the html tag would escape the quotes around
 * names such as "Libre Baskerville" and break those rules. So nothing from a request may be added
 * here. The /fonts addresses fit the prefix that fonts in builtApp.ts strips.
 */
const style = `
  @font-face { font-family: Sarabun; src: url(/fonts/sarabun/400Regular/Sarabun_400Regular.ttf) }
  @font-face { font-family: Sarabun; font-weight: bold; src: url(/fonts/sarabun/700Bold/Sarabun_700Bold.ttf) }
  @font-face { font-family: "Libre Baskerville"; font-weight: bold; src: url(/fonts/libre-baskerville/700Bold/LibreBaskerville_700Bold.ttf) }
  * { box-sizing: border-box }
  body { margin: 0; background: #fdfaf8; color: #222121; font: 1rem/1.5 Sarabun, system-ui, sans-serif }
  main { max-width: 520px; margin: 0 auto; padding: 40px 20px }
  h1, h2, .brand { font-family: "Libre Baskerville", Georgia, serif; font-weight: bold }
  h1 { margin: 0 0 10px; font-size: 1.5rem; line-height: 1.35 }
  h2 { margin: 40px 0 10px; font-size: 1.125rem; line-height: 1.4 }
  p { margin: 0 0 20px; color: #5d5b5a }
  a { color: ${look.accent} }
  small { display: block; color: #5d5b5a; font-size: .8125rem }
  ul { margin: 0; padding: 0; list-style: none; border: 1px solid #e0dbd7; background: #fff }
  li + li { border-top: 1px solid #e0dbd7 }
  label { display: block; margin-top: 15px; color: #5d5b5a; font-size: .8125rem }
  input, select { width: 100%; min-height: 44px; padding: 5px 0; border: 0; border-bottom: 1px solid #767474; border-radius: 0; background: none; color: #222121; font: 1rem/1.5 Sarabun, system-ui, sans-serif }
  button { min-height: 44px; border: 0; background: none; color: inherit; font: inherit; cursor: pointer }
  .main { width: 100%; min-height: 48px; margin-top: 25px; background: #222121; color: #fff; font-weight: bold }
  .main:disabled { opacity: .5; cursor: wait }
  :focus-visible { outline: 2px solid ${look.accent}; outline-offset: 2px }
`;

/** One of the sandbox's own pages, with the plan's fonts and colours. */
export const frame = (title: string, content: Html, language = 'en') => html`<!doctype html>
<html lang="${language}">
  <head>
    <meta charset="utf-8" />
    <meta name="viewport" content="width=device-width, initial-scale=1" />
    <title>${title}</title>
    <style>${raw(style)}</style>
  </head>
  <body>
    <main>${content}</main>
  </body>
</html>`;
