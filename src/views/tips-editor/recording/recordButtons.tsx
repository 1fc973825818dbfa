/*
 * Draws the recorder's round buttons with their captions, and the flat button that deletes a
 * sequence. Recording, importing and stopping share `CaptionedButton`, which arranges the disc,
 * its caption and an optional halo. Importing is the record button with a press handler of its
 * own, which opens the picker and passes on the chosen video.
 */
import Square from 'lucide-react-native/icons/square';
import Trash2 from 'lucide-react-native/icons/trash-2';
import type { ReactNode } from 'react';
import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { type PickedVideo, videoPicker } from '#/platform/pictures/videoPicker';
import { defaultErrorToast } from '#/services/toasts/toast';
import { keyframes, useLoop } from '#/views/components/animation/useRun';
import { Touchable } from '#/views/components/buttons/Touchable';
import { type IconComponent, lineIcon } from '#/views/components/icons/icon';
import { Text } from '#/views/components/text/Text';
import { focusRingApart } from '#/views/components/theme/accessibility';
import { altDangerousRed, bodyText, white } from '#/views/components/theme/palette';

type RoundProps = {
  /** Under the button, and its name. */
  text: string;
  Icon: IconComponent;
  mainColor: string;
  iconColor: string;
  disabled?: boolean;
  onPress: () => void;
};

/**
 * The two colours are used up here. Whatever else is passed goes on to `CaptionedButton`
 * unchanged.
 */
export const RecordButton = ({ Icon, mainColor, iconColor, ...button }: RoundProps) => (
  <CaptionedButton {...button} discStyle={{ backgroundColor: mainColor }}>
    <Icon fill={iconColor} style={styles.icon} />
  </CaptionedButton>
);

/**
 * `onPress` is left out because the import button supplies its own; its owner hears only of a
 * chosen video.
 */
type ImportProps = Omit<RoundProps, 'onPress'> & { onVideoChoosed: (video: PickedVideo) => void };

/** Opens the device's library itself. */
export function VideoImportButton({ onVideoChoosed, ...button }: ImportProps) {
  // Ending the picker without a video does nothing, while a rejection shows the error toast. As
  // the second argument of `then`, that handler does not cover errors thrown by `onVideoChoosed`
  // itself.
  const pick = () =>
    videoPicker.openPicker().then(
      (video) => video && onVideoChoosed(video),
      () => defaultErrorToast(),
    );
  return <RecordButton {...button} onPress={pick} />;
}

export function StopRecordButton(props: { text: string; disabled: boolean; onPress: () => void }) {
  // Every 1.5 seconds the ring grows from the disc's 64 to about 83 and fades from 0.6 to nothing,
  // so it has vanished before it starts again at the disc's size.
  const time = useLoop(1500);
  const ring = {
    opacity: keyframes(time, [0, 1], [0.6, 0]),
    transform: [{ scale: keyframes(time, [0, 1], [1, 1.3]) }],
  };
  return (
    <CaptionedButton {...props} discStyle={styles.stop} halo={<Animated.View style={[styles.halo, ring]} />}>
      <StopIcon fill={white} style={styles.icon} />
    </CaptionedButton>
  );
}

export function DeleteSequenceButton({ style, onPress }: { style?: StyleProp<ViewStyle>; onPress: () => void }) {
  const t = useTranslation();
  // The row is at least 30 high, from an 18 icon and 6 of padding above and below. The hit slop
  // adds 10 on both sides, which makes 50 to aim at.
  return (
    <Touchable hitSlop={{ top: 10, bottom: 10, left: 6, right: 6 }} onPress={onPress} style={[styles.delete, style]}>
      <DeleteIcon style={styles.smallIcon} />
      <Text style={styles.deleteText}>{t('global-user:delete')}</Text>
    </Touchable>
  );
}

type CaptionedProps = {
  text: string;
  disabled?: boolean;
  discStyle: StyleProp<ViewStyle>;
  /**
   * Rendered before the disc and therefore behind it. It fills the wrapper, which is just as large
   * as the disc.
   */
  halo?: ReactNode;
  onPress: () => void;
  children: ReactNode;
};

/**
 * The disc carries the text as its accessible name, so the visible caption is hidden from screen
 * readers to avoid hearing it twice. Disabling blocks the press and dims the disc with its halo,
 * but not the caption.
 */
const CaptionedButton = ({ text, disabled, discStyle, halo, onPress, children }: CaptionedProps) => (
  <View style={styles.column}>
    <View style={disabled && styles.disabled}>
      {halo}
      <Touchable aria-label={text} disabled={disabled} onPress={onPress} style={[styles.disc, discStyle]}>
        {children}
      </Touchable>
    </View>
    <Text aria-hidden style={styles.caption}>
      {text}
    </Text>
  </View>
);

const StopIcon = lineIcon(Square, { solid: true });
const DeleteIcon = lineIcon(Trash2);

/**
 * Half of it is the corner radius of both disc and halo, which keeps them circles when the size
 * changes.
 */
const SIZE = 64;

const styles = StyleSheet.create({
  column: { flex: 1, maxWidth: 220, alignItems: 'center', gap: 10 },
  disc: {
    width: SIZE,
    height: SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: SIZE / 2,
    ...focusRingApart,
  },
  disabled: { opacity: 0.5 },
  stop: { backgroundColor: altDangerousRed },
  halo: { ...StyleSheet.absoluteFill, borderRadius: SIZE / 2, backgroundColor: altDangerousRed },
  icon: { width: 28, height: 28 },
  smallIcon: { width: 18, height: 18 },
  caption: { fontSize: 13, lineHeight: 18, textAlign: 'center', color: bodyText },
  delete: { flexDirection: 'row', alignItems: 'center', gap: 6, padding: 6 },
  deleteText: { fontSize: 14, color: bodyText },
});
