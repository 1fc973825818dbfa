let holdCount = 0;

export const isScreenKeptAwake = () => holdCount > 0;

export function keepScreenAwake() {
  holdCount += 1;
  return () => {
    holdCount -= 1;
  };
}
