import type { RootState } from '#/store/types';

export const selectLessonsSharedTemp = (state: RootState) => state.share.lessonsSharedTemp;

export const selectTipsSharedTemp = (state: RootState) => state.share.tipsSharedTemp;
