import ThumbsUp from 'lucide-react-native/icons/thumbs-up';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { isSmallScreen } from '#/models/app-context/screenSelectors';
import { hasMoodOnTips } from '#/models/tips/moods/moodSelectors';
import { MOODS, type Mood, type UserMoods } from '#/models/tips/moods/moods';
import type { Tip } from '#/models/tips/tip';
import { useAppSelector } from '#/store/hooks';
import { RoundedButton } from '#/views/components/buttons/RoundedButton';
import { lineIcon } from '#/views/components/icons/icon';
import {
  cyan100,
  darkGrey100,
  mainGreen100,
  newNeutral00,
  newNeutral10,
  newNeutral100,
  white,
} from '#/views/components/theme/palette';
import { getTipMetricColor, getTipMetricIcon, SocialAppreciationUsefullIcon } from '../tipLooks';
import { useTipActions } from './useTipActions';

type Props = {
  tip: Tip;
  userMetrics: UserMoods | undefined;
  canShowReactions?: boolean;
  isSharingEnabled?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
};

const AT_REST = { bgColor: newNeutral00, bgHoveredColor: newNeutral10, textColor: newNeutral100 };

const MOOD_LOOKS = {
  like: { RestingIcon: lineIcon(ThumbsUp), hoverColor: cyan100 },
  usefull: { RestingIcon: SocialAppreciationUsefullIcon, hoverColor: mainGreen100 },
};

export function TipsActionButtonsBar({ tip, userMetrics, canShowReactions, isSharingEnabled, containerStyle }: Props) {
  const t = useTranslation();
  const { onMoodPress, onSharePress } = useTipActions(tip);
  if (!canShowReactions && !isSharingEnabled) return null;
  return (
    <View style={[styles.bar, containerStyle]}>
      {canShowReactions &&
        [MOODS.LIKE, MOODS.USEFULL].map((mood) => (
          <MoodToggle
            key={mood}
            mood={mood}
            isOn={hasMoodOnTips(userMetrics, mood)}
            onPress={() => onMoodPress(mood)}
          />
        ))}
      {isSharingEnabled && (
        <RoundedButton
          {...AT_REST}
          text={t('global-user:chat.share')}
          Icon={getTipMetricIcon('shares')}
          onPress={onSharePress}
          iconStyle={styles.icon}
          textStyle={styles.label}
          btnStyle={[styles.button, styles.share]}
        />
      )}
    </View>
  );
}

function MoodToggle({ mood, isOn, onPress }: { mood: Mood; isOn: boolean; onPress: () => void }) {
  const label = useTranslation()(`global-user:tips.moods.types.${mood}s`);
  const isSmall = useAppSelector(isSmallScreen);
  const { RestingIcon, hoverColor } = MOOD_LOOKS[mood];
  return (
    <RoundedButton
      {...(isOn ? { bgColor: getTipMetricColor(`${mood}s`), bgHoveredColor: hoverColor, textColor: white } : AT_REST)}
      isOn={isOn}
      accessibilityLabel={label}
      text={isSmall ? undefined : label}
      Icon={isOn ? getTipMetricIcon(`${mood}s`) : RestingIcon}
      onPress={onPress}
      iconStyle={styles.icon}
      textStyle={styles.label}
      btnStyle={[styles.button, { minWidth: isSmall ? 50 : 94 }]}
    />
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', flexWrap: 'wrap', gap: 12, paddingTop: 12, borderTopWidth: 1, borderColor: darkGrey100 },
  button: { height: 32, minHeight: 32, paddingHorizontal: 10 },
  share: { minWidth: 104, marginLeft: 'auto' },
  icon: { width: 16, height: 16 },
  label: { fontSize: 13 },
});
