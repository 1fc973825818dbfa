/** A copy in a random order, every order being as likely as any other (Fisher–Yates, inside out). */
export function shuffle<T>(list: readonly T[]): T[] {
  const shuffled: T[] = [];
  for (const item of list) {
    const place = Math.floor(Math.random() * (shuffled.length + 1));
    shuffled.push(...shuffled.splice(place, 1, item));
  }
  return shuffled;
}
