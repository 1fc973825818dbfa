import { type ReactNode, use } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Polygon } from 'react-native-svg';
import { useTranslation } from '#/i18n/useTranslation';
import { brighten } from '#/models/design/colors';
import type { Design } from '#/models/design/design';
import { Touchable } from '#/views/components/buttons/Touchable';
import { useOwnPress } from '#/views/components/hooks/useOwnPress';
import { RingImage } from '#/views/components/icons/RingImage';
import { HighContrastContext, useLegibleGround } from '#/views/components/text/legible';
import { Text } from '#/views/components/text/Text';
import { DefaultOpponentAvatarIcon, PlayCircleIcon } from '../battleIcons';

type Props = { design: Design; onPress: () => void };

/** The panel that gives way to the choice of an opponent. */
export function BattleMode({ design, onSelectModePress }: { design: Design; onSelectModePress: () => void }) {
  return (
    <View style={styles.fill}>
      <View style={styles.fiveSixths}>
        <BattleModeButton design={design} onPress={onSelectModePress} />
      </View>
      <View style={styles.fill}>
        <Svg width="100%" height="100%" viewBox="0 0 250 250" preserveAspectRatio="none">
          <Polygon points="0,250 250,250 250,0" fill={brighten(design.mainColor)} />
        </Svg>
      </View>
    </View>
  );
}

function BattleModeButton(props: Props) {
  const t = useTranslation();
  return (
    <ModeButton
      {...props}
      name={t('global-user:lesson.battle.battle')}
      nameColor={use(HighContrastContext) ?? props.design.mainColor}
      playSize={100}
    >
      <RingImage style={styles.icon} />
    </ModeButton>
  );
}

export function SoloModeButton(props: Props) {
  const t = useTranslation();
  const { mainColor, mainColorText } = props.design;
  return (
    <ModeButton {...props} name={t('global-user:lesson.battle.soloMode')} nameColor={mainColorText} playSize={60}>
      <DefaultOpponentAvatarIcon fill={mainColor} style={styles.icon} />
    </ModeButton>
  );
}

type ModeProps = Props & { name: string; nameColor: string; playSize: number; children: ReactNode };

function ModeButton({ design, name, nameColor, playSize, onPress, children }: ModeProps) {
  const t = useTranslation();
  const press = useOwnPress(onPress);
  const backgroundColor = useLegibleGround(brighten(design.mainColor), design.mainColorText);
  return (
    <Touchable onPress={press} style={[styles.row, { backgroundColor }]}>
      {children}
      <View style={styles.texts}>
        <Text style={[styles.play, { color: design.mainColorText }]}>{t('global-user:lesson.battle.play')}</Text>
        <Text numberOfLines={1} style={[styles.name, { color: nameColor }]}>
          {name}
        </Text>
      </View>
      <PlayCircleIcon fill={design.mainColor} style={{ width: playSize, height: playSize }} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  fiveSixths: { flex: 5 },
  row: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 20,
    paddingHorizontal: 16,
    outlineOffset: -3,
  },
  icon: { width: 60, height: 60 },
  texts: { flexShrink: 1 },
  play: { fontSize: 22 },
  name: { fontSize: 24, fontWeight: 'bold' },
});
