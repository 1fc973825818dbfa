import { getDesign } from '#/models/design/selectors';
import { useAppSelector } from '#/store/hooks';

/** The organisation's colours and switches, with the learner's high contrast applied. */
export const useDesign = () => useAppSelector(getDesign);
