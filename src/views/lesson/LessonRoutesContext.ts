import { createContext } from 'react';
import type { LessonNavigationParams } from '#/navigation/routes/routeParams';

/** The parameters of the open lesson. Screens read them here: their own routes' copies may be stale, or text. */
export const LessonRoutesContext = createContext<Partial<LessonNavigationParams>>({});
