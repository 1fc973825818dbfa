/** Which of the four messages a success ratio, from 0 to 100, earns. */
export function getDrillVerdict(successRatio: number) {
  if (successRatio > 75) return 'plus75';
  if (successRatio > 50) return 'minus75';
  return successRatio > 25 ? 'minus50' : 'minus25';
}
