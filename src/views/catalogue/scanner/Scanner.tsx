import { useIsFocused } from '@react-navigation/native';
import { LessonCodeScanner } from './LessonCodeScanner';

/** The camera runs only while its screen is in front. */
export function Scanner() {
  return useIsFocused() ? <LessonCodeScanner /> : null;
}
