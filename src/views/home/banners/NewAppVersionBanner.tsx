/** The app doesn't announce its newer versions yet. */
export function NewAppVersionBanner() {
  return null;
}
