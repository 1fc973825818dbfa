import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { replace } from '#/navigation/navigationService';

/**
 * Stands in for a finish page that is not due, or a chapter that doesn't exist: an address, the browser's history or
 * the back button may lead there at any time. What can be played takes its place.
 */
export function BackToPlay({ screen }: { screen: 'LessonSummary' | 'MemorizeFollow' }) {
  const isFocused = useIsFocused();
  useEffect(() => {
    if (!isFocused) return;
    const frame = requestAnimationFrame(() => replace(screen));
    return () => cancelAnimationFrame(frame);
  }, [isFocused, screen]);
  return null;
}
