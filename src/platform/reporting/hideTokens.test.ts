import { hideTokens } from './hideTokens';

it.each([
  ['https://x.org/login?mergeToken=abc&lang=fr', 'https://x.org/login?mergeToken=hidden&lang=fr'],
  [
    'PUT https://x.org/f.png?X-Amz-Signature=9f&a=1 failed',
    'PUT https://x.org/f.png?X-Amz-Signature=hidden&a=1 failed',
  ],
  ['/change-password?email=a%40b.fr', '/change-password?email=hidden'],
  [
    'GET https://x.org/api/v1/public/users/a%40b.fr/mobile-info',
    'GET https://x.org/api/v1/public/users/hidden/mobile-info',
  ],
  ['/public/users/infos/a%40b.fr/email', '/public/users/infos/hidden/email'],
  ['/public/users/by-search-data', '/public/users/by-search-data'],
  ['/lessons?barcode=12&code=34', '/lessons?barcode=12&code=hidden'],
])('%s', (text, safe) => expect(hideTokens(text)).toBe(safe));
