import { readSignatureImage, toSignatureImage } from './signatureImage';

test.each([{ name: 'Zoë <b>"&" 山田 👋' }, { path: 'M1 2L3 4' }, { name: 'Ada', path: 'M1 2L3 4' }])(
  'a signature of %j is read back as it was',
  (signature) => {
    const drawing = { path: '', name: undefined, width: 300, height: 200, ...signature };
    expect(readSignatureImage(toSignatureImage(drawing))).toEqual(drawing);
  },
);
