import { Platform, StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import type { Notion } from '#/models/chapters/chapter';
import { hasReadContent } from '#/models/chapters/chapterProgress';
import type { Design } from '#/models/design/design';
import type { Lesson } from '#/models/lessons/lesson';
import { getChapter } from '#/models/lessons/lessonChapters';
import type { LessonActive } from '#/models/progress/lessonActive';
import { canAccessNextContent } from '#/models/progress/trackings';
import { SlideCarousel } from '#/views/components/paging/SlideCarousel';
import { white } from '#/views/components/theme/palette';
import { ContentPageRenderer } from '#/views/content/ContentPageRenderer';
import { getCardStatus, getToggleCards, resetCards } from '#/views/content/pages/flashcards/cardRegistry';
import { LessonDiscussionBubble } from '../../summary/LessonDiscussionBubble';
import { ContentNavigationBar } from './ContentNavigationBar';
import { useMustViewMedia } from './useMustViewMedia';
import { WarnModal } from './WarnModal';

type Props = {
  design: Design;
  lesson: Lesson;
  lessonActive: LessonActive | undefined;
  chapterIdx: number;
  notions: readonly Notion[];
  contentPageIndex: number;
  fullScreenOpen?: boolean;
  /** The buttons do nothing; swiping still turns the pages. */
  disableNavigation?: boolean;
  isFocused: boolean;
  onIndexChange: (index: number) => void;
  onEnd: () => void;
  triggerLessonFinish: () => void;
};

type PageTypes = readonly Notion['type'][];

const WITH_OWN_GESTURES: PageTypes = ['infographie', 'scratch-card', 'model3d', 'h5p'];
const ALONE_IN_FULL_SCREEN: PageTypes = ['infographie', 'scorm-offline', 'video'];

export function ChapterContentCarousel(props: Props) {
  const { design, lesson, lessonActive, chapterIdx, notions, contentPageIndex: index, fullScreenOpen } = props;
  const t = useTranslation();
  const page = notions[index];
  const chapter = getChapter(lesson, chapterIdx);
  const media = useMustViewMedia(page, index, hasReadContent(chapter, lessonActive));

  const isNextBlocked = media.isBlocked || !canAccessNextContent(lesson, lessonActive, chapterIdx, index);
  const isBarHidden =
    (lesson.useExternalResults && lessonActive?.achieved !== 100) ||
    page?.type === 'slideshow' ||
    (fullScreenOpen && ALONE_IN_FULL_SCREEN.includes(page?.type));

  const goToPrev = () => {
    if (!props.disableNavigation) props.onIndexChange(index - 1);
  };
  const goOn = () => {
    if (props.disableNavigation || turnFirstFlashCard(page)) return;
    if (index < notions.length - 1) return props.onIndexChange(index + 1);
    resetCards();
    props.onEnd();
  };

  const renderPage = (notion: Notion | undefined, position: number) => (
    <ContentPageRenderer
      key={index}
      design={design}
      isActive={position === index && props.isFocused}
      lesson={lesson}
      lessonActive={lessonActive}
      chapterIdx={chapterIdx}
      notion={notion}
      rootNotion={chapter}
      notionIdx={index}
      onNext={goOn}
      onMediaEnd={media.onMediaEnd}
      onMediaUnplayable={media.onMediaUnplayable}
      triggerLessonFinish={props.triggerLessonFinish}
    />
  );

  return (
    <View style={styles.screen}>
      <View style={[styles.area, !fullScreenOpen && styles.column]}>
        <View style={styles.pages}>
          {notions.length > 1 && Platform.OS !== 'web' ? (
            <SlideCarousel
              items={notions}
              keyOf={(_notion, position) => String(position)}
              renderSlide={renderPage}
              index={index}
              onSnap={props.onIndexChange}
              swipeEnabled={!fullScreenOpen && !isNextBlocked && !WITH_OWN_GESTURES.includes(page?.type)}
            />
          ) : (
            renderPage(page, index)
          )}
        </View>
        {!isBarHidden && (
          <ContentNavigationBar
            design={design}
            text={t(`global-user:lesson.chapter.button.${lesson.useExternalResults ? 'close' : 'continue'}`)}
            index={index}
            nbrOfElements={notions.length}
            goToPrev={goToPrev}
            goToNext={goOn}
            onEnd={goOn}
            disableNextButton={isNextBlocked}
          />
        )}
        <LessonDiscussionBubble lesson={lesson} style={[styles.bubble, isBarHidden && styles.overPage]} />
      </View>
      {media.showsWarning && (
        <WarnModal
          design={design}
          label={t('global-user:lesson.chapter.warning.finishBeforeContinue')}
          onGotItPress={media.hideWarning}
          onModalClose={media.hideWarning}
        />
      )}
    </View>
  );
}

/** A learner who has not found out that cards turn is shown so, in place of leaving the page. */
function turnFirstFlashCard(page: Notion | undefined) {
  if (page?.type !== 'flashCards' || getCardStatus(page._id, 0)) return false;
  const turn = getToggleCards(page._id, 0);
  turn?.();
  return Boolean(turn);
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', backgroundColor: white },
  area: { flex: 1, width: '100%' },
  column: { maxWidth: 650 },
  pages: { flex: 1 },
  bubble: { position: 'absolute', right: 12, bottom: 6 },
  overPage: { paddingEnd: 12, borderRadius: 24, backgroundColor: white },
});
