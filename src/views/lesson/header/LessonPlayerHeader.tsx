/*
 * Shows the lesson's title between two slots of equal width, with a close button in the left one
 * unless the integration locks the learner into the lesson. The empty right slot keeps the title
 * centred.
 */
import type { Design } from '#/models/design/design';
import { LESSON_LOCKED_INTEGRATION_TYPE } from '#/models/launch/integrationTypes';
import { getIntegrationType } from '#/models/launch/selectors';
import type { Lesson } from '#/models/lessons/lesson';
import { useAppSelector } from '#/store/hooks';
import { HeaderContainer } from '#/views/components/page/header/HeaderContainer';
import { HeaderTitle } from '#/views/components/page/header/headerParts';
import { CloseLessonButton } from './CloseLessonButton';
import { HeaderSlot } from './HeaderSlot';

type Props = { lesson: Lesson | undefined; design: Design; onPress?: () => void };

/** The header of the lesson's screens that stand outside its chapters. */
export function LessonPlayerHeader({ lesson, design, onPress }: Props) {
  // Tests the locked types alone, so `preview-standalone` keeps its button here unless that list
  // holds it, unlike in `LessonHeader`.
  const isLocked = LESSON_LOCKED_INTEGRATION_TYPE.includes(useAppSelector(getIntegrationType));
  return (
    <HeaderContainer>
      <HeaderSlot>{!isLocked && <CloseLessonButton lesson={lesson} design={design} onPress={onPress} />}</HeaderSlot>
      <HeaderTitle title={lesson?.title} />
      <HeaderSlot />
    </HeaderContainer>
  );
}
