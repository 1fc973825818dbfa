/*
 * Wraps the sliders glyph with lineIcon for the filter buttons.
 */
import SlidersHorizontal from 'lucide-react-native/icons/sliders-horizontal';
import { lineIcon } from '#/views/components/icons/icon';

export const FilterIcon = lineIcon(SlidersHorizontal);
