import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { replace } from '#/navigation/navigationService';

/** For an address that leads to a part of the lesson which isn't there, or not yet. */
export function BackToSummary() {
  const isFocused = useIsFocused();
  useEffect(() => {
    if (!isFocused) return;
    const frame = requestAnimationFrame(() => replace('LessonSummary'));
    return () => cancelAnimationFrame(frame);
  }, [isFocused]);
  return null;
}
