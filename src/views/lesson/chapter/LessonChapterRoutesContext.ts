import { createContext, useContext } from 'react';
import type { LessonNavigationParams } from '#/navigation/routes/routeParams';

export const LessonChapterRoutesContext = createContext<Partial<LessonNavigationParams & { chapterIndex: number }>>({});

/** The parameters of the open chapter; empty outside a chapter. */
export const useLessonChapterScreenProps = () => useContext(LessonChapterRoutesContext);
