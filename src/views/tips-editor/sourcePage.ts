import { navigate } from '#/navigation/navigationService';
import type { AppRoutes } from '#/navigation/routes/routeParams';

/** Back to the page that the editor was opened from. Its name has come through the address, as a text. */
export const leaveToSourcePage = (sourcePage: string) => navigate(sourcePage as keyof AppRoutes, undefined as never);
