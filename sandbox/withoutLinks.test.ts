import { PDFDocument, PDFName, PDFString } from 'pdf-lib';
import { withoutLinks } from './withoutLinks';

test('an uploaded PDF keeps its pages and notes, but leads nowhere', async () => {
  const pdf = await PDFDocument.create();
  const page = pdf.addPage();
  const away = { S: 'URI', URI: PDFString.of('https://elsewhere.example') };
  const entries = [
    { Subtype: 'Link', A: away },
    { Subtype: 'Link', A: { S: 'Named', N: 'NextPage', Next: [away] } },
    { Subtype: 'Text', Contents: PDFString.of('Signed by both') },
  ].map(entry => pdf.context.register(pdf.context.obj({ Type: 'Annot', Rect: [0, 0, 600, 800], ...entry })));
  page.node.set(PDFName.of('Annots'), pdf.context.obj(entries));
  const cleaned = await PDFDocument.load(await withoutLinks(Buffer.from(await pdf.save())));
  const all = cleaned.context.enumerateIndirectObjects().join();
  expect(cleaned.getPageCount()).toBe(1);
  expect(all).toContain('Signed by both');
  expect(all).not.toContain('elsewhere.example');
});
