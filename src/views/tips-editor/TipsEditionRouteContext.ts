import { createContext, use } from 'react';
import type { TipsEditParams } from '#/navigation/routes/routeParams';

/** The parameters of the open editor, the same for all its screens. Empty outside of it. */
export const TipsEditionRouteContext = createContext<Partial<TipsEditParams>>({});

export const useTipsEditionScreenProps = () => use(TipsEditionRouteContext);
