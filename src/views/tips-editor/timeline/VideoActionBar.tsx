/*
 * Offers buttons that open the pages for adding a text, a break or a video to a tip. Each press
 * dispatches a navigation action that carries the current time as the marker position, so the page
 * knows where to add. The bar changes nothing in the tip itself. ActionBarButton, which draws the
 * buttons, is exported for use elsewhere.
 */
import Film from 'lucide-react-native/icons/film';
import PauseSign from 'lucide-react-native/icons/pause';
import TypeSign from 'lucide-react-native/icons/type';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import {
  pushEditTipsAddTimelinePage,
  pushEditTipsInsertPage,
  pushEditTipsOverlayPage,
} from '#/navigation/actions/tipsEditor';
import { useAppDispatch } from '#/store/hooks';
import { RippleTouchable } from '#/views/components/buttons/RippleTouchable';
import { type IconComponent, lineIcon } from '#/views/components/icons/icon';
import { Text } from '#/views/components/text/Text';
import { editorGrey, white } from '#/views/components/theme/palette';
import { canRecordTips } from '../canRecordTips';

type Props = {
  currentTime: number;
  /**
   * The three flags work separately, and a button whose flag is missing stays enabled.
   */
  disableAddSimpleOverlay?: boolean;
  disableAddInsert?: boolean;
  disableAddVideo?: boolean;
};

/**
 * Sets the height of the bar and, as size, the measures of its buttons, so they change together.
 */
const HEIGHT = 60;

/** What can be added at the marker. */
export function VideoActionBar({ currentTime, disableAddSimpleOverlay, disableAddInsert, disableAddVideo }: Props) {
  const t = useTranslation();
  const dispatch = useAppDispatch();
  // Rebuilt on each render, so a press passes on the time of the latest one.
  const at = { markerPosition: currentTime };
  // The second separator belongs to the video button and goes with it, so no line is left at the
  // end where tips can't be recorded.
  return (
    <View style={styles.bar}>
      <ActionBarButton
        Icon={TextIcon}
        iconStyle={styles.textIcon}
        text={t('global-user:tipsEdit.videoActionBar.text')}
        size={HEIGHT}
        disabled={disableAddSimpleOverlay}
        onPress={() => dispatch(pushEditTipsOverlayPage(at))}
      />
      <View style={styles.separator} />
      <ActionBarButton
        Icon={BreakIcon}
        text={t('global-user:tipsEdit.videoActionBar.break')}
        size={HEIGHT}
        disabled={disableAddInsert}
        onPress={() => dispatch(pushEditTipsInsertPage(at))}
      />
      {canRecordTips && (
        <>
          <View style={styles.separator} />
          <ActionBarButton
            Icon={VideoIcon}
            text={t('global-user:tipsEdit.videoActionBar.video')}
            size={HEIGHT}
            disabled={disableAddVideo}
            onPress={() => dispatch(pushEditTipsAddTimelinePage(at))}
          />
        </>
      )}
    </View>
  );
}

/**
 * The button takes its measures from size alone, so it also fits bars of another height.
 */
type ButtonProps = {
  Icon: IconComponent;
  iconStyle?: StyleProp<ViewStyle>;
  text: string;
  size: number;
  style?: StyleProp<ViewStyle>;
  disabled?: boolean;
  onPress: () => void;
};

/**
 * The caller's style comes last in the list and wins over the size and the disabled look.
 */
export function ActionBarButton({ Icon, iconStyle, text, size, style, disabled, onPress }: ButtonProps) {
  // A size of 60 gives a width of at least 72 and an icon box of 30, which just holds the default
  // icon of 29. A longer label can widen the button, as the width is only a minimum.
  return (
    <RippleTouchable
      background={editorGrey}
      useForeground
      disabled={disabled}
      showsPressFirst
      onPress={onPress}
      style={[styles.button, { minWidth: 1.2 * size, height: size }, disabled && styles.disabled, style]}
    >
      <View style={[styles.iconBox, { width: size / 2, height: size / 2 }]}>
        <Icon fill={editorGrey} style={[styles.icon, iconStyle]} />
      </View>
      <Text numberOfLines={1} style={styles.label}>
        {text}
      </Text>
    </RippleTouchable>
  );
}

/**
 * The icons are made once, outside the components. Made during a render, each would be a new
 * component type and React would mount it again every time.
 */
const TextIcon = lineIcon(TypeSign);
const BreakIcon = lineIcon(PauseSign);
const VideoIcon = lineIcon(Film);

/**
 * The text icon is drawn smaller than the others, but its box keeps their size, so the labels stay
 * on one line across the bar.
 */
const styles = StyleSheet.create({
  bar: { height: HEIGHT, flexDirection: 'row', justifyContent: 'center', backgroundColor: white },
  separator: { width: StyleSheet.hairlineWidth, height: '100%', backgroundColor: editorGrey },
  button: { alignItems: 'center', justifyContent: 'center', paddingHorizontal: 6, backgroundColor: white },
  disabled: { backgroundColor: '#6f6f6f' },
  iconBox: { alignItems: 'center', justifyContent: 'center' },
  icon: { width: 29, height: 29 },
  textIcon: { width: 20, height: 20 },
  label: { fontSize: 13, fontWeight: 'bold', color: editorGrey },
});
