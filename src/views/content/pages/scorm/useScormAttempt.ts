import { useEffect, useRef, useState } from 'react';
import { isSharedDevice } from '#/models/app-context/sharedDevice';
import { isScormCompleted, isScormSuccess, isScormSuccessUnknown } from '#/models/chapters/scorm';
import type { Lesson } from '#/models/lessons/lesson';
import { getChapters } from '#/models/lessons/lessonChapters';
import { PORTALS } from '#/models/portals/portals';
import type { LessonActive } from '#/models/progress/lessonActive';
import { isAchieved } from '#/models/progress/lessonSuccess';
import { SCORM_ELEMENTS, ScormDriver } from '#/models/scorm/ScormDriver';
import { moveAfterFarewells } from '#/navigation/farewells';
import { captureException } from '#/platform/reporting/crashReports';
import { parseMessage } from '#/platform/web-view/pageText';
import { getCurrentLessonActive, updateActiveLesson } from '#/services/active-lessons/progressActions';
import { removeScormDataFromDiskAndState } from '#/services/offline/actions';
import { hidePortal, showPortal } from '#/services/portals/actions';
import { useAppStore } from '#/store/hooks';
import { watchSession } from '#/store/session';
import { useStableCallback } from '#/views/components/hooks/useStableCallback';
import type { PageProps } from '../../pageProps';
import { DRIVER_CALL } from './generateApiAsJavascript';
import { PACKAGE_GONE } from './getScormPage';
import { usePackageFarewell } from './usePackageFarewell';

type Outcome = {
  scormCompleted?: boolean;
  scormSuccess?: boolean;
  scormTerminated?: boolean;
  scormSuccessUnknown?: boolean;
};

const driver = ScormDriver();

/** Records what the package reports, and asks before the learner leaves it. */
export function useScormAttempt({
  lesson,
  lessonActive,
  notion,
  ...page
}: PageProps<'lessonActive' | 'onNext' | 'triggerLessonFinish'> & { lesson: Lesson }) {
  const { dispatch, getState } = useAppStore();
  // Messages come in bursts, many of them between two renders.
  const outcome = useRef<Outcome>({});
  const { onGone, hasLeft, ...player } = usePackageFarewell();
  const lastMessage = useRef('');
  const [isSameSession] = useState(() => watchSession(getState));
  const [isCompleted, setIsCompleted] = useState(false);
  // A finished lesson keeps its result, wherever it was finished: what the package then says ends with the visit.
  const copy = useRef<LessonActive>(undefined);
  const onNext = useStableCallback(() => page.onNext?.());
  const triggerLessonFinish = useStableCallback(() => page.triggerLessonFinish?.());
  useEffect(() => () => void dispatch(hidePortal(PORTALS.SCORM_CLOSE_MODAL)), [dispatch]);

  const getRecord = () => {
    const record = dispatch(getCurrentLessonActive(lessonActive));
    return record?.achieved === 100 ? (copy.current ?? record) : record;
  };

  const note = (change: Outcome) => {
    outcome.current = { ...outcome.current, ...change };
    setIsCompleted(Boolean(outcome.current.scormCompleted));
  };
  const judge = (record: LessonActive | undefined) => ({
    scormSuccess: isScormSuccess(notion, record),
    scormCompleted: isScormCompleted(notion, record),
  });

  const askToClose = () => {
    const removeIfDone = () => {
      const { scormCompleted, scormSuccess, scormSuccessUnknown } = outcome.current;
      const url = notion.scormContent?.url;
      const isDoneWith = scormCompleted && (scormSuccess || scormSuccessUnknown) && !isSharedDevice(getState());
      if (isDoneWith && url) dispatch(removeScormDataFromDiskAndState(url)).subscribe({ error: captureException });
    };
    dispatch(
      showPortal(PORTALS.SCORM_CLOSE_MODAL, {
        ...outcome.current,
        onlyOneNotion: getChapters(lesson).length === 1,
        isLessonAchieved: isAchieved(lesson, lessonActive),
        onNext,
        triggerLessonFinish,
        onLeave: () => moveAfterFarewells(removeIfDone),
        onClose() {
          lastMessage.current = '';
          dispatch(hidePortal(PORTALS.SCORM_CLOSE_MODAL));
        },
      }),
    );
  };

  const onMessage = (text: string) => {
    if (text === lastMessage.current) return;
    lastMessage.current = text;
    const message = parseMessage(text);
    if (!message) return captureException(new Error('A SCORM page has posted something that cannot be read'));
    if (message.type === PACKAGE_GONE) {
      lastMessage.current = '';
      return onGone();
    }
    if (message.type !== DRIVER_CALL || !isSameSession()) return;

    const record = getRecord();
    if (message.method === 'Terminate') {
      note({ ...judge(record), scormTerminated: true, scormSuccessUnknown: isScormSuccessUnknown(notion, record) });
      if (outcome.current.scormCompleted && !hasLeft()) askToClose();
    } else if (message.method === 'SetValue') {
      const element = String(message.action ?? '');
      note({ scormTerminated: false });
      if (!record || SCORM_ELEMENTS.exitElement.includes(element)) return;
      const next = driver.saveDataValue(record, notion, element, message.value);
      note(judge(next));
      if (record.achieved === 100) copy.current = next;
      else if (next !== record) dispatch(updateActiveLesson(next));
    }
  };

  return { ...player, isCompleted, getRecord, onMessage, askToClose };
}
