import { composeAsync } from 'expo-mail-composer';

/** Opens a new, empty mail. Rejects on a device that has no mail account. */
export async function composeMail({ recipient, subject }: { recipient: string; subject: string }) {
  await composeAsync({ recipients: [recipient], subject, body: '', isHtml: true });
}
