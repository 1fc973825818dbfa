import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import type { Design } from '#/models/design/design';
import type { Lesson } from '#/models/lessons/lesson';
import { PORTALS } from '#/models/portals/portals';
import type { LessonSession } from '#/models/sessions/lessonSession';
import { formatSessionDate } from '#/models/sessions/sessionFields';
import { closeLesson } from '#/navigation/actions/lesson';
import { hidePortal, showPortal } from '#/services/portals/actions';
import { useAppDispatch } from '#/store/hooks';
import { HeaderContainer } from '#/views/components/page/header/HeaderContainer';
import { Text } from '#/views/components/text/Text';
import { bodyText, white } from '#/views/components/theme/palette';
import { CloseIconButton } from '#/views/lesson/header/CloseIconButton';

type CloseProps = {
  design: Design;
  disableCloseConfirm?: boolean;
  /** In the place of closing. */
  onPress?: () => void;
  iconColor?: string;
  style?: StyleProp<ViewStyle>;
};

export function LiveSessionHeader({
  title,
  ...close
}: { title?: string } & Pick<CloseProps, 'design' | 'disableCloseConfirm'>) {
  return (
    <HeaderContainer style={styles.bar}>
      <LiveCloseButton {...close} style={styles.close} />
      {!!title && (
        <Text role="heading" numberOfLines={1} style={styles.title}>
          {title}
        </Text>
      )}
    </HeaderContainer>
  );
}

export const getSessionHeaderTitle = (lesson: Lesson, session: LessonSession) =>
  [lesson.title, formatSessionDate(session)].filter(Boolean).join(' - ');

export function LiveCloseButton({ disableCloseConfirm, onPress, ...button }: CloseProps) {
  const t = useTranslation();
  const dispatch = useAppDispatch();
  const hide = () => dispatch(hidePortal(PORTALS.CONFIRM_MODAL));
  const close = () => {
    hide();
    dispatch(closeLesson());
  };
  const ask = () => {
    const text = t('global-user:live.close.question');
    dispatch(showPortal(PORTALS.CONFIRM_MODAL, { text, position: 'top', onConfirm: close, onClose: hide }));
  };

  return <CloseIconButton {...button} onPress={onPress ?? (disableCloseConfirm ? close : ask)} />;
}

const styles = StyleSheet.create({
  bar: { zIndex: 1, backgroundColor: white },
  close: { width: 45, height: '100%', alignItems: 'center', justifyContent: 'center' },
  title: { flex: 1, marginRight: 35, fontSize: 15, textAlign: 'center', color: bodyText },
});
