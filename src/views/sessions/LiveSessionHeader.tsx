import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import type { Design } from '#/models/design/design';
import { PORTALS } from '#/models/portals/portals';
import { closeLesson } from '#/navigation/actions/lesson';
import { hidePortal, showPortal } from '#/services/portals/actions';
import { useAppDispatch } from '#/store/hooks';
import { HeaderContainer } from '#/views/components/page/header/HeaderContainer';
import { Text } from '#/views/components/text/Text';
import { bodyText, white } from '#/views/components/theme/palette';
import { CloseIconButton } from '#/views/lesson/header/CloseIconButton';
import { SearchNotice } from './SearchNotice';
import type { Search } from './useSearch';

type CloseProps = {
  design: Design;
  disableCloseConfirm?: boolean;
  /** In the place of closing. */
  onPress?: () => void;
  iconColor?: string;
  style?: StyleProp<ViewStyle>;
};

type HeaderProps = Pick<CloseProps, 'design' | 'disableCloseConfirm'> & {
  title?: string;
  date?: string;
  /** Takes the place of the title: what moved the screen below would lead a finger astray. */
  search?: Search;
};

export function LiveSessionHeader({ title, date, search, ...close }: HeaderProps) {
  return (
    <HeaderContainer style={styles.bar}>
      <LiveCloseButton {...close} style={styles.close} />
      {search && <SearchNotice {...search} design={close.design} />}
      {!search && !!title && (
        <View style={styles.heading}>
          <Text role="heading" numberOfLines={1} style={styles.title}>
            {title}
          </Text>
          {!!date && <Text style={styles.date}>{date}</Text>}
        </View>
      )}
    </HeaderContainer>
  );
}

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
  bar: { zIndex: 1, justifyContent: 'flex-start', backgroundColor: white },
  close: { width: 45, height: '100%', alignItems: 'center', justifyContent: 'center' },
  heading: { flex: 1, marginRight: 35 },
  title: { fontSize: 15, textAlign: 'center', color: bodyText },
  date: { fontSize: 12, textAlign: 'center', color: bodyText },
});
