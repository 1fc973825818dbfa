/*
 * Lets a user choose a lesson, write a question for it and send both as a suggestion. The
 * container holds the chosen lesson's id and a flag for success, and the flag decides between the
 * form and the confirmation. Validating dispatches the suggestion and raises the flag; each way
 * out of the confirmation lowers it again.
 */
import MessageCirclePlus from 'lucide-react-native/icons/message-circle-plus';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { createDefaultQuestionWithoutId } from '#/models/authoring/questionFactories';
import { getPreferedLocale } from '#/models/language/selectors';
import { sortLessonsByTitle } from '#/models/lessons/lists/orders';
import { getAllAvailableLessons } from '#/models/lessons/mergedLessons';
import type { Id } from '#/models/types';
import { goToDefaultHomeRoute } from '#/navigation/actions/drawer';
import { createLessonSuggestion } from '#/services/lesson-suggestions/actions';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import { lineIcon } from '#/views/components/icons/icon';
import { IconHeaderPage } from '#/views/components/page/IconHeaderPage';
import { useShowMenuButton } from '#/views/components/page/useShowMenuButton';
import { LoggedPortal } from '#/views/components/portals/LoggedPortal';
import { divider } from '#/views/components/theme/palette';
import { FieldError } from './FieldError';
import { LessonSelector } from './LessonSelector';
import { QuestionForm } from './QuestionForm';
import { SuggestionCreatedModal } from './SuggestionCreatedModal';

const SuggestIcon = lineIcon(MessageCirclePlus, { strokeWidth: 1.25 });

export function SuggestContentScreen() {
  const t = useTranslation();
  return (
    <IconHeaderPage
      title={t('global-user:header.suggestContent')}
      Icon={SuggestIcon}
      showMenuButton={useShowMenuButton()}
      holdsFields
    >
      <SuggestContentContainer />
    </IconHeaderPage>
  );
}

function SuggestContentContainer() {
  const t = useTranslation();
  const dispatch = useAppDispatch();
  const lessons = useAppSelector((state) =>
    sortLessonsByTitle(getAllAvailableLessons(state), getPreferedLocale(state)),
  );
  // Only the id is kept. The lesson is looked up in the current list at each render, so it is as
  // fresh as the store.
  const [selectLessonId, setSelectLessonId] = useState<Id>();
  // While this is true the form is unmounted and its draft is gone, so lowering the flag brings up
  // an empty question. The lesson's id lives in this component and outlasts the change: the next
  // question starts with the same lesson.
  const [successSave, setSuccessSave] = useState(false);
  const lesson = lessons.find(({ _id }) => _id === selectLessonId);

  if (successSave) {
    // Lowers the flag before leaving, so that a screen that stays mounted shows the form on return
    // and not the old confirmation.
    const goHome = () => {
      setSuccessSave(false);
      dispatch(goToDefaultHomeRoute());
    };
    // If the portal reports a failure, the form comes back instead of a page without content.
    return (
      <LoggedPortal name="suggestion-created" onFailure={() => setSuccessSave(false)}>
        <SuggestionCreatedModal onNewQuestion={() => setSuccessSave(false)} onHome={goHome} />
      </LoggedPortal>
    );
  }
  // Each render makes a new default question, but the form reads only the one it mounts with. So
  // choosing a lesson after typing doesn't wipe the text.
  return (
    <View style={styles.form}>
      <View style={styles.lesson}>
        <LessonSelector lessons={lessons} currentLesson={lesson} onChoose={({ key }) => setSelectLessonId(key)} />
        {!selectLessonId && <FieldError error={t('global-user:requiredField')} />}
      </View>
      <QuestionForm
        question={createDefaultQuestionWithoutId()}
        hasRelatedLesson={Boolean(lesson)}
        onValidate={(question) => {
          // `lesson` is defined here, because the button is disabled without one. The confirmation
          // follows at once and doesn't wait for the dispatch to settle.
          dispatch(createLessonSuggestion(question, lesson));
          setSuccessSave(true);
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  form: { width: '100%', maxWidth: 600, paddingHorizontal: 16, paddingBottom: 24 },
  lesson: { alignItems: 'center', paddingVertical: 16, borderBottomWidth: 1, borderColor: divider },
});
