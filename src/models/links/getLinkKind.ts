export type LinkKind = 'web' | 'mail' | 'phone';

/**
 * Decides, for the whole app, which addresses open. Authors, members and the server all write them, and any other
 * scheme could run a script, read a file or start another app.
 */
export function getLinkKind(address: string): LinkKind | undefined {
  if (/^https?:\/\//i.test(address)) return 'web';
  if (/^mailto:/i.test(address)) return 'mail';
  if (/^tel:/i.test(address)) return 'phone';
  return undefined;
}
