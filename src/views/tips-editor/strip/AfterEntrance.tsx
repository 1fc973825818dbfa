import { type ReactNode, useState } from 'react';
import { useSafeAfterAnimationsMount } from '#/views/components/hooks/useSafeAfterAnimationsMount';

/** Many pictures at once would hold up the entrance of their screen, so they come after it. */
export function AfterEntrance({ children }: { children: ReactNode }) {
  const [hasSettled, setHasSettled] = useState(false);
  useSafeAfterAnimationsMount(() => setHasSettled(true));
  return hasSettled && children;
}
