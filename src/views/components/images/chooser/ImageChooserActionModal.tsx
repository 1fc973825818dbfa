/*
 * Frames a set of action rows and supplies the row itself. The caller decides through `isLarge`
 * which frame is used and passes the rows as children, so both frames show the same ones. Every
 * way of dismissing a frame ends in the same `onClose`; nothing here hides itself.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import type { Design } from '#/models/design/design';
import { IconButton } from '../../buttons/IconButton';
import { Touchable } from '../../buttons/Touchable';
import { CloseIcon } from '../../icons/CloseIcon';
import type { IconComponent } from '../../icons/icon';
import { BottomSheet } from '../../modals/BottomSheet';
import { SimpleModal } from '../../modals/SimpleModal';
import { LoggedPortal } from '../../portals/LoggedPortal';
import { ClampedText } from '../../text/ClampedText';
import { Text } from '../../text/Text';
import { bodyText, divider } from '../../theme/palette';

/**
 * Exported because the caller has to work out the sheet's height from its number of rows. The row
 * style uses the same constant, which keeps the two in step.
 */
export const ITEM_HEIGHT = 45;

type Props = {
  design: Design;
  /**
   * Visible on a large screen only; the sheet uses it just as its label.
   */
  title?: string;
  isLarge?: boolean;
  /** Of the sheet, on a small screen. */
  modalHeight: number;
  onClose: () => void;
  children?: ReactNode;
};

/** Rows of actions: in a card under their title on a large screen, in a bare sheet on a small one. */
export function ImageChooserActionModal({ design, title, isLarge, modalHeight, onClose, children }: Props) {
  const t = useTranslation();
  // An `isLarge` left out counts as a small screen.
  if (!isLarge) {
    return (
      <BottomSheet label={title} height={modalHeight} onSwipeClose={onClose} onOverlayPress={onClose}>
        {children}
      </BottomSheet>
    );
  }
  // `onClose` also serves as the portal's `onFailure`, so that the owner's state doesn't go on
  // saying that the chooser is open.
  return (
    <LoggedPortal name="image-chooser" onFailure={onClose}>
      <SimpleModal label={title} onClose={onClose} containerStyle={styles.card}>
        <View style={styles.header}>
          <ClampedText numberOfLines={1} style={[styles.title, { color: design.mainColor }]}>
            {title}
          </ClampedText>
          <IconButton
            Icon={CloseIcon}
            fill={design.mainColor}
            accessibilityLabel={t('global-user:close')}
            onPress={onClose}
            iconStyle={styles.cross}
            style={styles.close}
          />
        </View>
        {children}
      </SimpleModal>
    </LoggedPortal>
  );
}

type ItemProps = {
  Icon: IconComponent;
  iconStyle?: StyleProp<ViewStyle>;
  label: string;
  isSelected?: boolean;
  onPress: () => void;
};

/**
 * Selection changes the background and nothing else. `iconStyle` is applied after the standard 20
 * by 20, so an icon can be given another size.
 */
export function ImageChooserModalItem({ Icon, iconStyle, label, isSelected, onPress }: ItemProps) {
  return (
    <Touchable onPress={onPress} style={[styles.item, isSelected && styles.selected]}>
      <View style={styles.iconBox}>
        <Icon fill={bodyText} style={[styles.icon, iconStyle]} />
      </View>
      <Text style={styles.label}>{label}</Text>
    </Touchable>
  );
}

/**
 * The card drops its side padding so that the line under the header runs from edge to edge; header
 * and rows bring their own 20 on the left. The negative `outlineOffset` draws a row's focus
 * outline inside its bounds.
 */
const styles = StyleSheet.create({
  card: { maxWidth: 420, padding: 0, paddingBottom: 12 },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 60,
    marginBottom: 12,
    paddingLeft: 20,
    borderBottomWidth: 1,
    borderColor: divider,
  },
  title: { flex: 1, fontSize: 17, fontWeight: 'bold' },
  close: { marginRight: 6, padding: 14 },
  cross: { width: 16, height: 16 },
  item: { flexDirection: 'row', alignItems: 'center', height: ITEM_HEIGHT, paddingHorizontal: 20, outlineOffset: -2 },
  selected: { backgroundColor: '#E8E8E8' },
  iconBox: { width: 35 },
  icon: { width: 20, height: 20 },
  label: { flexShrink: 1, fontSize: 16, color: bodyText },
});
