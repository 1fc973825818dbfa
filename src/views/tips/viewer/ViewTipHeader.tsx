/*
 * Draws the bar at the top of the small viewer, with a close button at the left edge and, for a
 * tip of several pages, a paginator. It keeps no state: the index, the count and the handlers come
 * from the parent and go on to Paginator unchanged.
 */
import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { IconButton } from '#/views/components/buttons/IconButton';
import { CloseIcon } from '#/views/components/icons/CloseIcon';
import { HeaderContainer } from '#/views/components/page/header/HeaderContainer';
import { Paginator } from '#/views/components/paging/Paginator';
import { tipViewerBackground, white } from '#/views/components/theme/palette';

/**
 * Picked from the props of Paginator itself, so the two cannot drift apart in their types.
 */
type Props = Pick<
  ComponentProps<typeof Paginator>,
  'actualIndex' | 'nbrOfElements' | 'onPrev' | 'onNext' | 'disableNext'
> & {
  onClosePress: () => void;
};

export function ViewTipHeader({ onClosePress, ...paging }: Props) {
  const t = useTranslation();
  // A count of 0 or 1 hides the paginator. The comparison yields false in that case, whereas a
  // bare count of 0 would be rendered as text outside a Text.
  return (
    <HeaderContainer noElevation style={styles.header}>
      <IconButton
        Icon={CloseIcon}
        accessibilityLabel={t('global-user:close')}
        fill={white}
        onPress={onClosePress}
        iconStyle={styles.cross}
        style={styles.close}
      />
      {paging.nbrOfElements > 1 && (
        <Paginator {...paging} textColor={white} borderColor={white} bgColor="transparent" />
      )}
    </HeaderContainer>
  );
}

/**
 * The close button is positioned absolutely, so it takes no room from the paginator in the layout.
 */
const styles = StyleSheet.create({
  header: { height: 50, justifyContent: 'center', backgroundColor: tipViewerBackground },
  close: {
    position: 'absolute',
    left: 0,
    width: 50,
    height: '100%',
    alignItems: 'center',
    justifyContent: 'center',
    outlineOffset: -4,
  },
  cross: { width: 20, height: 20 },
});
