import type { ComponentProps } from 'react';
import type { StyleProp, TextProps, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { formatNumberWithUnits } from '#/models/helpers/numbers';
import type { Tip } from '#/models/tips/tip';
import { getTipTitle } from '#/models/tips/tipContent';
import { getFormatedTipsCreatedAt, getFormatedTipsUpdatedAt, getTipNbView } from '#/models/tips/tipDisplay';
import { TIPS_TYPE } from '#/models/tips/tipsEnums';
import type { AuthorLineProps } from '#/views/catalogue/authors/AuthorLine';
import { AuthorLine } from '#/views/catalogue/authors/AuthorLine';
import { IconTextInfo } from '#/views/components/text/IconTextInfo';
import { Text } from '#/views/components/text/Text';
import { darkGrey500 } from '#/views/components/theme/palette';
import { getTipIcon, getTipMetricIcon } from '../tipLooks';

export function TipTitle({ tip, style, ...text }: TextProps & { tip: Tip }) {
  const t = useTranslation();
  return (
    <Text {...text} style={[styles.title, style]}>
      {getTipTitle(tip) ||
        t('global-user:tipsEdit.defaultTipsTitle', {
          createdAt: getFormatedTipsCreatedAt(tip) || getFormatedTipsUpdatedAt(tip),
        })}
    </Text>
  );
}

export function TipAuthorLine({ tip, ...line }: AuthorLineProps & { tip: Tip }) {
  return <AuthorLine {...line} author={tip.author} />;
}

export function TipViewsLine({ tip, ...line }: ComponentProps<typeof IconTextInfo> & { tip: Tip }) {
  return (
    <IconTextInfo {...line} Icon={getTipMetricIcon('views')} text={formatNumberWithUnits({ num: getTipNbView(tip) })} />
  );
}

type CircleProps = { tip: Tip; size: number; bgColor: string; iconColor: string; style?: StyleProp<ViewStyle> };

export function TipTypeCircle({ tip, size, bgColor, iconColor, style }: CircleProps) {
  const Icon = getTipIcon(tip);
  const { share, shift } = ICON_FITS.get(tip.tipsType) ?? PLAY_SIGN_FIT;
  return (
    <View style={[styles.circle, { width: size, height: size, backgroundColor: bgColor }, style]}>
      <Icon fill={iconColor} style={{ width: share * size, height: share * size, left: shift * size }} />
    </View>
  );
}

const ICON_FITS = new Map<unknown, { share: number; shift: number }>([
  [TIPS_TYPE.INFORMATION, { share: 0.5, shift: 0 }],
  [TIPS_TYPE.QUESTION, { share: 0.6, shift: 0 }],
]);
/** It looks centred a little to the right. */
const PLAY_SIGN_FIT = { share: 0.43, shift: 0.06 };

const styles = StyleSheet.create({
  title: { fontSize: 13, lineHeight: 16, fontWeight: 'bold', color: darkGrey500 },
  circle: { alignItems: 'center', justifyContent: 'center', borderRadius: 999 },
});
