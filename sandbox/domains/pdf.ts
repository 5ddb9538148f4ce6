/**
 * Writes a one-page PDF by hand, as a string: five numbered objects, then the cross-reference
 * table that says where each one starts. Backslashes and parentheses in the texts are escaped
 * first, because parentheses delimit strings in PDF.
 */
const escaped = (line: string) => line.replace(/[\\()]/g, "\\$&");

/** Returns a PDF of one page, with a title and lines below it. */
export function pdfOf([title, ...lines]: string[]): string {
  // The title is placed from the page's bottom left corner. Each line then moves 40 units down
  // from the one before, so the first is at 440 and the second at 400.
  const text = [
    `BT /F1 30 Tf 60 480 Td (${escaped(title)}) Tj /F1 18 Tf`,
    ...lines.map((line) => `0 -40 Td (${escaped(line)}) Tj`),
    "ET",
  ].join("\n");
  const objects = [
    "<</Type/Catalog/Pages 2 0 R>>",
    "<</Type/Pages/Kids[3 0 R]/Count 1>>",
    "<</Type/Page/Parent 2 0 R/MediaBox[0 0 792 560]/Contents 5 0 R/Resources<</Font<</F1 4 0 R>>>>>>",
    "<</Type/Font/Subtype/Type1/BaseFont/Helvetica>>",
    `<</Length ${text.length}>>\nstream\n${text}\nendstream`,
  ];
  let file = "%PDF-1.4\n";
  // An object's offset has to be read before the object is appended. The first is 9, the length of
  // the header with its line break, and is written as `0000000009`, since table entries have a
  // fixed width. Offsets count characters, so they equal byte positions as long as the text has
  // one byte per character.
  const places = objects.map((object, index) => {
    const place = file.length;
    file += `${index + 1} 0 obj\n${object}\nendobj\n`;
    return `${String(place).padStart(10, "0")} 00000 n \n`;
  });
  return `${file}xref\n0 ${objects.length + 1}\n0000000000 65535 f \n${places.join("")}trailer\n<</Size ${objects.length + 1}/Root 1 0 R>>\nstartxref\n${file.length}\n%%EOF\n`;
}
