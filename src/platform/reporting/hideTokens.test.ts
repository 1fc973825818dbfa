import { hideTokens } from './hideTokens';

it.each([
  ['https://x.org/login?mergeToken=abc&lang=fr', 'https://x.org/login?mergeToken=hidden&lang=fr'],
  [
    'PUT https://x.org/f.png?X-Amz-Signature=9f&a=1 failed',
    'PUT https://x.org/f.png?X-Amz-Signature=hidden&a=1 failed',
  ],
  ['/change-password?email=a%40b.fr', '/change-password?email=hidden'],
  ['/lessons?barcode=12&code=34', '/lessons?barcode=12&code=hidden'],
])('%s', (text, safe) => expect(hideTokens(text)).toBe(safe));
