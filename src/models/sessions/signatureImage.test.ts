import { readSignatureImage, toSignatureImage } from './signatureImage';

test('a drawing is read back as it was', () => {
  const drawing = { path: 'M1 2L3 4', width: 300, height: 200 };
  expect(readSignatureImage(toSignatureImage(drawing))).toEqual(drawing);
});
