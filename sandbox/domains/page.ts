/*
 * Builds a complete HTML document around a title and content that the caller supplies. The brand's
 * code leads to its name and accent color; the color goes into the stylesheet, and the stylesheet
 * goes into the page itself, so no CSS file has to be served beside it. Nothing is stored between
 * calls.
 */
import { html } from "../frame/http";
import { brands, type ConceptCode } from "../world/brands";

/**
 * The accent is used alone and, for the focus outline, with `55` added as its alpha digits. It
 * therefore has to be a six-digit hex color: `#2f6f4f` becomes `#2f6f4f55`, while `red` or `#abc`
 * would make the outline rule invalid.
 */
const style = (accent: string) => `
*{box-sizing:border-box}
body{margin:0;font:16px/1.5 system-ui,sans-serif;color:#2b2622;background:#f5f3ef}
main{max-width:26rem;min-height:100vh;margin:0 auto;padding:2rem 1.5rem;background:#fff}
header{font:600 1.75rem/1.2 Georgia,serif;color:${accent};margin-bottom:2rem}
h1{font-size:1.375rem;line-height:1.25;margin:0 0 .5rem}
p{margin:0 0 1rem}
a{color:${accent}}
label{display:block;font-size:.875rem;font-weight:600;margin-bottom:1rem}
input{display:block;width:100%;height:3rem;margin-top:.25rem;padding:0 .75rem;font:inherit;border:1px solid #9c948c;border-radius:.5rem}
button,.button{display:flex;align-items:center;justify-content:center;gap:.625rem;width:100%;min-height:3rem;margin-bottom:.75rem;padding:.5rem 1rem;font:600 1rem/1.25 system-ui,sans-serif;text-decoration:none;color:#fff;background:${accent};border:1px solid ${accent};border-radius:.5rem;cursor:pointer}
.plain{color:#2b2622;background:#fff;border-color:#9c948c}
.person{justify-content:flex-start;text-align:left}
.person small{display:block;font-weight:400;color:#5f5750}
input:focus-visible,button:focus-visible,a:focus-visible{outline:3px solid ${accent}55;outline-offset:2px}
[role=alert]{padding:.75rem 1rem;color:#8f1414;background:#fdeceb;border-radius:.5rem}
.or{display:flex;align-items:center;gap:1rem;margin:1.25rem 0;color:#5f5750}
.or::before,.or::after{content:"";flex:1;border-top:1px solid #ddd7d0}
.note{margin-top:1.5rem;font-size:.875rem;color:#5f5750}`;

/** Returns an HTML page with the brand's name and color. `content` is HTML. */
export function pageOf(brand: ConceptCode, title: string, content: string, status = 200) {
  const { name, accent } = brands[brand];
  // The title goes into the markup unchanged, once for the browser tab and once as the heading, so
  // it has to be valid HTML text.
  return html(
    `<!doctype html>
<html lang="en">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${title} – ${name}</title>
<style>${style(accent)}</style>
<main><header>${name}</header><h1>${title}</h1>${content}</main>
</html>`,
    status,
  );
}
