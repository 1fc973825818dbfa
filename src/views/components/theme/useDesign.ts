import { useAppSelector } from '#/core/store/hooks';
import { getDesign } from '#/models/design/selectors';

/** The organisation's colours and switches, with the learner's high contrast applied. */
export const useDesign = () => useAppSelector(getDesign);
