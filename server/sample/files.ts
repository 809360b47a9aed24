/*
 * Fills a company's file storage with the binary files of the sample: pictures from a folder, a
 * video from disk and two PDFs put together in memory. The pictures stay in a module variable
 * after the first run, while the video is read and the PDFs are built again on every run. Other
 * code can point at a file through the exported keys without reading it.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { defineSample } from '#server/core';

const folder = join(__dirname, 'photos');

/** Read once for all companies of a process. */
let pictures: [name: string, content: Buffer][] | undefined;

/** The key under which a picture of `photos/` lies in the file storage. */
export const pictureKey = (name: string): string => `sample/${name}.png`;

export const videoKey = 'sample/dish.webm';

export const handbookKey = 'sample/staff-handbook.pdf';
export const agreementKey = 'sample/work-agreement.pdf';

/** A one-page PDF with a heading and lines of text. */
function pdf(title: string, lines: string[]): Buffer {
  // Parentheses delimit a PDF string and the backslash escapes, so "a (b)" has to become "a \(b\)"
  // or the string would end early.
  const escaped = (text: string) => text.replace(/[\\()]/g, '\\$&');
  // Each Td moves relative to the start of the line before: the title sits at 720, the first line
  // at 720 - 16 - 22 = 682. Nothing wraps, so a long line runs off the page.
  const content = [
    'BT /F1 22 Tf 72 720 Td',
    `(${escaped(title)}) Tj`,
    '/F2 12 Tf 0 -16 Td',
    ...lines.map((line) => `0 -22 Td (${escaped(line)}) Tj`),
    'ET',
  ].join('\n');
  // The order is fixed: an object's number is its index plus one, and references such as "4 0 R"
  // rely on it.
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    '<< /Type /Pages /Kids [3 0 R] /Count 1 >>',
    '<< /Type /Page /Parent 2 0 R /MediaBox [0 0 612 792] /Contents 4 0 R /Resources << /Font << /F1 5 0 R /F2 6 0 R >> >> >>',
    `<< /Length ${content.length} >>\nstream\n${content}\nendstream`,
    '<< /Type /Font /Subtype /Type1 /BaseFont /Helvetica-Bold >>',
    '<< /Type /Font /Subtype /Type1 /BaseFont /Helvetica >>',
  ];
  let text = '%PDF-1.4\n';
  // Each offset is the length of the text written so far, so the first object, after the nine
  // characters of the header, gets 0000000009.
  const offsets = objects.map((object, index) => {
    const offset = text.length;
    text += `${index + 1} 0 obj\n${object}\nendobj\n`;
    return String(offset).padStart(10, '0');
  });
  const table = text.length;
  // An entry of this table must be exactly 20 bytes long, which is why there is a space before
  // each line break.
  text += `xref\n0 ${objects.length + 1}\n0000000000 65535 f \n`;
  text += offsets.map((offset) => `${offset} 00000 n \n`).join('');
  text += `trailer\n<< /Size ${objects.length + 1} /Root 1 0 R >>\nstartxref\n${table}\n%%EOF\n`;
  // Latin-1 writes one byte per character. The offsets and the stream length above count
  // characters and are right only because of that.
  return Buffer.from(text, 'latin1');
}

/** Photos of people and places, and the documents. */
export const fileSample = defineSample({
  create({ company }) {
    pictures ??= readdirSync(folder).map((file) => [
      pictureKey(file.replace(/\.png$/, '')),
      readFileSync(join(folder, file)),
    ]);
    for (const [key, content] of pictures) company.files.write(key, content, 'image/png');
    company.files.write(videoKey, readFileSync(join(__dirname, 'videos/dish.webm')), 'video/webm');
    company.files.write(
      handbookKey,
      pdf('Staff Handbook', [
        'Welcome to Juniper & Salt.',
        'Please be in your uniform and at your station when your shift begins.',
        'Clock in on your phone as soon as you arrive, and clock out for every break.',
        'If you cannot work, offer your shift to a colleague or call your manager.',
        'Wash your hands after every break. Report accidents at once.',
      ]),
      'application/pdf',
    );
    company.files.write(
      agreementKey,
      pdf('Work Agreement', [
        'Between Juniper & Salt and Emma Castillo.',
        'Hours follow the published schedule and are paid as clocked.',
        'Either side may end this agreement with two weeks of notice.',
      ]),
      'application/pdf',
    );
  },
});
