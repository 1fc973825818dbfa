export function AppModalsHost() {
  return null;
}
