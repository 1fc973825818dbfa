import type { ReactNode } from 'react';
import type { Tip } from '#/models/tips/tip';

type Props = { tips: Tip; onClose: () => void; children: ReactNode };

/** Placeholder: it lets every video through. */
export function TipsVideoEditGenerationWrapper({ children }: Props) {
  return children;
}
