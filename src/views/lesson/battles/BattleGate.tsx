import type { ReactNode } from 'react';
import type { Lesson } from '#/models/lessons/lesson';
import { PlaceholderPage } from '#/views/components/page/PlaceholderPage';

type Props = { lesson: Lesson; selectedBattleId?: string; soloMode?: boolean | string; children: ReactNode };

export function BattleGate({ soloMode, children }: Props) {
  return soloMode ? children : <PlaceholderPage title="Battle" />;
}
