import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { isLiveFinishedScreen, isPaused, isWaiting } from '#/models/sessions/live/liveStatus';
import { isLiveFinalScreen, isNextButtonActive, isPrevButtonActive } from '#/models/sessions/live/remote';
import { goToHome } from '#/navigation/actions/drawer';
import { useAppDispatch } from '#/store/hooks';
import { RoundedButton } from '#/views/components/buttons/RoundedButton';
import { Touchable } from '#/views/components/buttons/Touchable';
import type { IconComponent } from '#/views/components/icons/icon';
import { FlowSpinner, GridSpinner } from '#/views/components/loaders/spinners';
import { LiveRegion } from '#/views/components/text/LiveRegion';
import { Text } from '#/views/components/text/Text';
import { alertColor, green60, white } from '#/views/components/theme/palette';
import { NextIcon, PauseIcon, PlayIcon, PreviousIcon } from '../sessionIcons';
import { LiveSessionChatButton } from './LiveSessionChatButton';
import type { RemoteProps } from './useRemoteControls';

type Props = RemoteProps & { containerStyle?: StyleProp<ViewStyle> };

const COMPACT_SIZE = 45;

export function RemoteButtons({ containerStyle, ...props }: Props) {
  if (!props.socketConnected) return <RemoteDisconnected {...props} containerStyle={containerStyle} />;
  return (
    <View style={[styles.column, containerStyle]}>
      <View style={styles.spread}>
        <RemotePrevButton {...props} size={60} />
        <RemotePlayPauseButton {...props} size={40} />
        <RemoteNextButton {...props} size={60} />
      </View>
      {isLiveFinalScreen(props) && <RemoteButtonQuitSession {...props} />}
    </View>
  );
}

/** For the collapsed drawer, which has room for one row: at the end, quitting takes the place of the idle arrows. */
export function RemoteCompactButtons({ containerStyle, ...props }: Props) {
  const { design, liveSession } = props;
  if (!props.socketConnected) return <RemoteDisconnected {...props} containerStyle={containerStyle} />;
  const isFinal = isLiveFinalScreen(props);
  return (
    <View style={[styles.row, containerStyle]}>
      <LiveSessionChatButton lessonSessionId={liveSession._id} design={design} size={COMPACT_SIZE} />
      <View style={styles.free}>{isFinal && <RemoteButtonQuitSession {...props} />}</View>
      {!isFinal && <RemotePrevButton {...props} size={COMPACT_SIZE} />}
      <RemotePlayPauseButton {...props} size={COMPACT_SIZE} />
      {!isFinal && <RemoteNextButton {...props} size={COMPACT_SIZE} />}
    </View>
  );
}

type SizedProps = RemoteProps & { size: number };

function RemotePrevButton(props: SizedProps) {
  const label = useTranslation()('global-user:prev');
  const button = { isActive: isPrevButtonActive(props), loading: props.prevLoading, onPress: props.onPrev };
  return <RemoteButton {...props} {...button} label={label} Icon={PreviousIcon} />;
}

function RemoteNextButton(props: SizedProps) {
  const label = useTranslation()('global-user:next');
  const button = { isActive: isNextButtonActive(props), loading: props.nextLoading, onPress: props.onNext };
  return <RemoteButton {...props} {...button} label={label} Icon={NextIcon} />;
}

function RemotePlayPauseButton(props: SizedProps) {
  const t = useTranslation();
  const isStill = isPaused(props.liveSession) || isWaiting(props.liveSession);
  return (
    <RemoteButton
      {...props}
      isActive
      isRinged
      label={t(`global-user:accessibilityLabel.media.${isStill ? 'play' : 'pause'}`)}
      Icon={isStill ? PlayIcon : PauseIcon}
      loading={props.playLoading}
      onPress={props.onPlayPause}
    />
  );
}

type ButtonProps = Pick<SizedProps, 'design' | 'size'> & {
  label: string;
  Icon: IconComponent;
  isActive: boolean;
  isRinged?: boolean;
  loading: boolean;
  onPress: () => void;
};

/** It stays the same button while it waits, so that a presenter at a keyboard keeps the focus. */
function RemoteButton({ design, size, label, Icon, isActive, isRinged, loading, onPress }: ButtonProps) {
  const side = isRinged ? size / 2.5 : size;
  return (
    <Touchable
      aria-label={label}
      aria-busy={loading}
      disabled={!isActive}
      hitSlop={10}
      onPress={onPress}
      style={[
        styles.button,
        { width: size, height: size, borderRadius: size / 2, borderColor: design.mainColor },
        isRinged && !loading && styles.ring,
      ]}
    >
      {loading ? (
        <GridSpinner size={size / 3} color={design.mainColor} />
      ) : (
        <Icon fill={isActive ? design.mainColor : '#aaa'} style={{ width: side, height: side }} />
      )}
    </Touchable>
  );
}

function RemoteButtonQuitSession({ liveSession, endLoading, onEnd }: RemoteProps) {
  const t = useTranslation();
  const dispatch = useAppDispatch();
  const isFinished = isLiveFinishedScreen(liveSession);

  return (
    <RoundedButton
      size="medium"
      text={t(isFinished ? 'global-user:live.quit' : 'global-user:live.end')}
      textNbOfLines={2}
      bgColor={green60}
      textColor={white}
      textStyle={styles.bold}
      isLoading={endLoading}
      onPress={isFinished ? () => dispatch(goToHome()) : onEnd}
    />
  );
}

function RemoteDisconnected({ design, containerStyle }: Pick<Props, 'design' | 'containerStyle'>) {
  const t = useTranslation();
  return (
    <View style={containerStyle}>
      <LiveRegion role="alert" style={styles.disconnected}>
        <FlowSpinner size={25} color={design.mainColor} />
        <Text style={[styles.bold, styles.red]}>{t('global-user:live.remote.disconnected')}</Text>
      </LiveRegion>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: 10 },
  spread: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-around' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  free: { flex: 1 },
  button: { alignItems: 'center', justifyContent: 'center' },
  ring: { borderWidth: 3, backgroundColor: white },
  disconnected: { height: 60, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 10 },
  bold: { fontSize: 14, fontWeight: 'bold' },
  red: { color: alertColor },
});
