/** Internet Explorer and the Edge that came before Chromium. Never true on a device. */
export function isIE() {
  const agent = globalThis.navigator?.userAgent ?? '';
  return agent.indexOf('MSIE ') > 0 || agent.indexOf('Trident/') > 0 || agent.includes('Edge');
}
