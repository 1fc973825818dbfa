import Compass from 'lucide-react-native/icons/compass';
import House from 'lucide-react-native/icons/house';
import Newspaper from 'lucide-react-native/icons/newspaper';
import { HOME_TABS_ROUTES, type HomeTab } from '#/navigation/routes/routeNames';
import { type IconComponent, lineIcon } from '#/views/components/icons/icon';

export const HOME_TABS_ICONS: Readonly<Record<HomeTab, IconComponent>> = {
  Content: lineIcon(House, { strokeWidth: 2.5 }),
  Flux: lineIcon(Newspaper, { strokeWidth: 2.5 }),
  Explore: lineIcon(Compass, { strokeWidth: 2.5 }),
};

const TABS: readonly HomeTab[] = Object.values(HOME_TABS_ROUTES);

/** Every scene of the home. Which of them get an item is the headers' business. */
export const getUsableHomeTabsList = () => TABS;
