import type { composeMail as composeOnDevice } from './mailComposer';

/** The browser may hand the mail to a web page, which must get no hold on ours. */
export const composeMail: typeof composeOnDevice = async ({ recipient, subject, body }) => {
  const fields = Object.entries({ subject, body }).flatMap(([name, value]) =>
    value ? `${name}=${encodeURIComponent(value)}` : [],
  );
  window.open(`mailto:${recipient}${fields.length > 0 ? '?' : ''}${fields.join('&')}`, '_blank', 'noopener');
};
