import { useTranslation } from '#/i18n/useTranslation';
import { announcer } from '#/platform/input/announcer';
import { useDebouncedEffect } from '#/views/components/hooks/useDebouncedEffect';

const PAUSE_MS = 1000;

/** For those who don't see the list change: how many lessons a search finds, once the learner pauses. */
export function useSpokenCount(searchText: string, count: number) {
  const t = useTranslation();
  const say = () => searchText && count > 0 && announcer.announce(t('global-user:lessonNbr', { count }));
  useDebouncedEffect(say, [searchText, count], PAUSE_MS);
}
