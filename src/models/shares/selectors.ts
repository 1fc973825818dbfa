import type { RootState } from '#/core/store/types';

export const selectLessonsSharedTemp = (state: RootState) => state.share.lessonsSharedTemp;

export const selectTipsSharedTemp = (state: RootState) => state.share.tipsSharedTemp;
