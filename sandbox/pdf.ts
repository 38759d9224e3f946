/**
 * Builds a PDF as one string from a title and paragraphs. The text is first wrapped into lines
 * that carry their own size and weight, and these are then placed from top to bottom on pages of a
 * fixed size. Each page becomes a page object plus a content stream. Object numbers follow from
 * positions in one array, so its order and the references inside it must change together.
 */
type Style = { size: number; bold?: boolean };
type Line = Style & { text: string };

const margin = 56;
const page = { width: 595, height: 842 };

/** Wraps a paragraph by the average width of a letter, which is accurate enough here. */
function wrap(text: string, { size, bold }: Style): Line[] {
  // The margins leave 483 points, so a paragraph of size 11 gets floor(483 / 5.5) = 87 characters
  // per line and the bold title of size 20 gets 43.
  const maxLength = Math.floor((page.width - 2 * margin) / (size * (bold ? 0.56 : 0.5)));
  const lines = [''];
  for (const word of text.split(' ')) {
    const longer = `${lines.at(-1)} ${word}`.trim();
    // A word that is longer than the limit isn't split: it gets a line of its own and runs past
    // the margin.
    if (longer.length > maxLength) lines.push(word);
    else lines[lines.length - 1] = longer;
  }
  // The empty line at half size is the gap after a paragraph.
  return [...lines.map((line) => ({ text: line, size, bold })), { text: '', size: size / 2 }];
}

function pages(lines: Line[]) {
  const all: string[][] = [];
  let top = 0;
  for (const { text, size, bold } of lines) {
    // The first line opens a page, and so does a line whose baseline would fall below the bottom
    // margin.
    if (!all.length || top - size * 1.5 < margin) {
      all.push([]);
      top = page.height - margin;
    }
    top -= size * 1.5;
    // Parentheses delimit a PDF string and a backslash escapes in it, so all three need a
    // backslash in front.
    const escaped = text.replace(/[\\()]/g, '\\$&');
    all.at(-1)!.push(`BT /${bold ? 'B' : 'R'} ${size} Tf ${margin} ${top} Td (${escaped}) Tj ET`);
  }
  return all.map((texts) => texts.join('\n'));
}

const font = (name: string) => `<< /Type /Font /Subtype /Type1 /BaseFont /${name} /Encoding /WinAnsiEncoding >>`;

/** Returns a simple PDF with a title and paragraphs. Paragraphs that start with "# " are headings. */
export function pdf(title: string, paragraphs: string[]) {
  const lines = paragraphs.flatMap((text) =>
    text.startsWith('# ') ? wrap(text.slice(2), { size: 13, bold: true }) : wrap(text, { size: 11 }),
  );
  const contents = pages([...wrap(title, { size: 20, bold: true }), ...lines]);
  // Objects 1 to 4 are the catalogue, the page tree and the two fonts. The first page is therefore
  // object 5 with its stream in 6, the second page 7 with 8.
  const pageIds = contents.map((_, index) => 5 + index * 2);
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    `<< /Type /Pages /Count ${pageIds.length} /Kids [${pageIds.map((number) => `${number} 0 R`).join(' ')}] >>`,
    font('Helvetica'),
    font('Helvetica-Bold'),
    ...contents.flatMap((content, index) => [
      `<< /Type /Page /Parent 2 0 R /MediaBox [0 0 ${page.width} ${page.height}] ` +
        `/Resources << /Font << /R 3 0 R /B 4 0 R >> >> /Contents ${pageIds[index]! + 1} 0 R >>`,
      `<< /Length ${content.length} >>\nstream\n${content}\nendstream`,
    ]),
  ];

  let file = '%PDF-1.4\n';
  // The offset must be read before the object is appended, because the table points to where each
  // object starts. Every entry has to be exactly 20 bytes long, which is why the space before the
  // line break matters.
  const offsets = objects.map((object, index) => {
    const offset = file.length;
    file += `${index + 1} 0 obj\n${object}\nendobj\n`;
    return `${String(offset).padStart(10, '0')} 00000 n \n`;
  });
  const start = file.length;
  // The extra entry is object 0, the head of the list of free objects, which the format requires.
  file += `xref\n0 ${objects.length + 1}\n0000000000 65535 f \n${offsets.join('')}`;
  file += `trailer\n<< /Size ${objects.length + 1} /Root 1 0 R >>\nstartxref\n${start}\n%%EOF\n`;
  // One byte per character: the offsets and the fonts' encoding rely on it.
  return Buffer.from(file, 'latin1');
}
