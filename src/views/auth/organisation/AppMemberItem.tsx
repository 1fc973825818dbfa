import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { getIcon } from '#/models/design/images';
import type { MemberConfig } from '#/models/design/memberConfig';
import { getDesignName } from '#/models/design/selectors';
import { Touchable } from '#/views/components/buttons/Touchable';
import { toggleState } from '#/views/components/buttons/toggleState';
import { IconBox, type IconProps } from '#/views/components/icons/icon';
import { CachedImage } from '#/views/components/images/CachedImage';
import { Text } from '#/views/components/text/Text';
import { lightGrey, white } from '#/views/components/theme/palette';
import { useDesign } from '#/views/components/theme/useDesign';

type Props = { config: MemberConfig; selected: boolean; onPress: (config: MemberConfig) => void };

export function AppMemberItem({ config, selected, onPress }: Props) {
  const { mainColor } = useDesign();
  const logoUrl = getIcon(config.design?.companyLogo);
  return (
    <Touchable {...toggleState(selected)} onPress={() => onPress(config)} style={styles.row}>
      <View aria-hidden style={styles.logo}>
        {!!logoUrl && <CachedImage url={logoUrl} resizeMode="contain" style={StyleSheet.absoluteFill} />}
      </View>
      <Text numberOfLines={1} style={styles.name}>
        {getDesignName(config)}
      </Text>
      <CheckCircleIcon fill={mainColor} style={[styles.check, { opacity: selected ? 1 : 0 }]} />
    </Touchable>
  );
}

const DISC_WITHOUT_TICK = 'M125 0a125 125 0 1 0 0 250 125 125 0 0 0 0-250zM105 180l-55-55 18-18 37 37 77-77 18 18z';

function CheckCircleIcon({ fill = white, style }: IconProps) {
  return (
    <IconBox style={style}>
      <Svg width="100%" height="100%" viewBox="0 0 250 250">
        <Path d={DISC_WITHOUT_TICK} fill={fill} fillRule="evenodd" />
      </Svg>
    </IconBox>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 14, padding: 8 },
  logo: { width: 40, height: 40, borderRadius: 8, overflow: 'hidden', backgroundColor: lightGrey },
  name: { flex: 1, fontSize: 16 },
  check: { width: 25, height: 25 },
});
