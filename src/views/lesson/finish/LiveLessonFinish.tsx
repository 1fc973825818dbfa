/*
 * Shows the lesson results in live mode above a close button and records the finish when it
 * appears. The finish is dispatched from a layout effect on mount, while closing is left to the
 * caller through onClose.
 */
import { useEffectEvent, useLayoutEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { finishLessonAndUpdateOfflineFiles } from '#/services/active-lessons/finishActions';
import { useAppDispatch } from '#/store/hooks';
import { RoundedButton } from '#/views/components/buttons/RoundedButton';
import { useDesign } from '#/views/components/theme/useDesign';
import type { BlockProps } from './blocks/blockProps';
import { LessonFinishContent } from './LessonFinishContent';

type Props = Omit<BlockProps, 'isFinishing'> & { onClose: () => void };

/** What a learner sees at the end of a live session. */
export function LiveLessonFinish({ onClose, ...result }: Props) {
  const t = useTranslation();
  const dispatch = useAppDispatch();
  const { mainColor } = useDesign();
  // Without a setter the first value is kept, so progress that changes after the finish is
  // dispatched cannot alter it. An achieved value of 40 gives true, 100 gives false, and missing
  // progress gives true as well.
  const [isFinishing] = useState(result.lessonActive?.achieved !== 100);

  // The effect event reads the current props without making them dependencies of the effect.
  const finish = useEffectEvent(() => dispatch(finishLessonAndUpdateOfflineFiles(result)));
  // The empty list ties the dispatch to mounting; with the result as a dependency, each new props
  // object would finish the lesson again.
  useLayoutEffect(() => finish(), []);

  return (
    <View style={[styles.screen, { backgroundColor: mainColor }]}>
      <LessonFinishContent {...result} isFinishing={isFinishing} isLive />
      <View style={styles.row}>
        <RoundedButton text={t('global-user:close')} textColor={mainColor} size="medium" onPress={onClose} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  row: { alignSelf: 'center', width: '100%', maxWidth: 564, padding: 12 },
});
