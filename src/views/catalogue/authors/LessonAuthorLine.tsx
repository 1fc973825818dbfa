/*
 * Picks the authors of a lesson and the line that suits their number: the single line for none or
 * one, the overlapping pictures for more.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import type { Author } from '#/models/authors/author';
import type { Lesson } from '#/models/lessons/lesson';
import { AuthorLine, type AuthorLineProps } from './AuthorLine';
import { AuthorsLine } from './AuthorsLine';

type Props = AuthorLineProps & {
  lesson: Lesson;
  labelWrapperStyle?: StyleProp<ViewStyle>;
  /** Several authors cannot be pressed for their list. */
  disableShowAuthors?: boolean;
};

export function LessonAuthorLine({ lesson, labelWrapperStyle, disableShowAuthors, ...line }: Props) {
  const authors = getLessonAuthors(lesson);
  // With no author, authors[0] is undefined and AuthorLine draws nothing.
  if (authors.length < 2) return <AuthorLine {...line} author={authors[0]} />;
  // The other props of the single line, such as style, are not carried over to AuthorsLine.
  const { profileImageSize, enableGoToProfile, textStyle } = line;
  return (
    <AuthorsLine
      {...{ authors, profileImageSize, enableGoToProfile, disableShowAuthors, labelWrapperStyle, textStyle }}
    />
  );
}

/**
 * A filled authors list wins over the single author, which counts only if it has an alias. An
 * empty list falls through to that author as a missing one does.
 */
export function getLessonAuthors({ authors, author }: Lesson): readonly Author[] {
  if (authors?.length) return authors;
  return author?.alias ? [author] : [];
}
