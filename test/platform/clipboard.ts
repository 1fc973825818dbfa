export const clipboard = { text: '', isWritable: true };

export async function setStringAsync(text: string) {
  if (clipboard.isWritable) clipboard.text = text;
  return clipboard.isWritable;
}
