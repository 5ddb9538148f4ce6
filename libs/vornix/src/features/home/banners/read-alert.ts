import { Parser } from "htmlparser2";

const tidy = (text: string) => text.replace(/\s+/g, " ").trim();

export function readAlert(html: string): { heading: string; body: string } {
  let [heading, paragraph, other] = ["", "", ""];
  const open: string[] = [];
  const seen = new Set<string>();
  const parser = new Parser({
    onopentag: (name) => open.push(name),
    ontext(text) {
      if (open.includes("h1")) heading += seen.has("h1") ? "" : text;
      else if (open.includes("p")) paragraph += seen.has("p") ? "" : text;
      else other += text;
    },
    onclosetag(name) {
      open.pop();
      seen.add(name);
    },
  });
  parser.end(html);
  return { heading: tidy(heading), body: tidy(paragraph) || tidy(other) };
}
