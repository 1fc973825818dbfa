import { composeAsync } from 'expo-mail-composer';

/** Opens a new mail. Rejects on a device that has no mail account. */
export async function composeMail({
  recipient,
  subject,
  body = '',
}: {
  recipient: string;
  subject?: string;
  body?: string;
}) {
  await composeAsync({ recipients: [recipient], subject, body, isHtml: true });
}
