/*
 * Types the props that the lesson lists share, and gives the lists their key function.
 */
import type { ComponentProps } from 'react';
import type { Design } from '#/models/design/design';
import type { Lesson, Lessons } from '#/models/lessons/lesson';
import type { UniversalFlatlist } from '#/views/components/lists/UniversalFlatlist';
import type { TitleWithShowMore } from '#/views/components/text/SectionTitle';
import type { LessonPressHandler } from '../useOpenLesson';

/**
 * Leaves out the two props that the lists fill in themselves: data from lessons, and renderItem
 * with a card.
 */
export type LessonListProps = Omit<ComponentProps<typeof UniversalFlatlist<Lesson>>, 'data' | 'renderItem'> & {
  lessons: Lessons | undefined;
  design: Design;
  onItemPress?: LessonPressHandler;
};

export type ListTitleProps = Pick<
  ComponentProps<typeof TitleWithShowMore>,
  'title' | 'titleStyle' | 'titleContainerStyle' | 'TitleComponent' | 'subtitle' | 'subtitleColor'
>;

/**
 * The index serves only when _id is empty or missing; such a row changes its key when it moves.
 */
export const lessonKey = (lesson: Lesson, index: number) => lesson._id || String(index);
