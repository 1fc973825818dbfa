/*
 * Offers two full-page views to show in place of a tip, one while it loads and one when there is
 * none. Neither keeps state or decides when it is shown; that is up to the caller. The style of
 * the caller comes last and so overrides the shared page style.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { goBack } from '#/navigation/navigationService';
import { RoundedButton } from '#/views/components/buttons/RoundedButton';
import { GridSpinner } from '#/views/components/loaders/spinners';
import { Text } from '#/views/components/text/Text';
import { elevationStyles } from '#/views/components/theme/elevation';
import { labelText, white } from '#/views/components/theme/palette';
import { useDesign } from '#/views/components/theme/useDesign';

type Props = { style?: StyleProp<ViewStyle> };

/**
 * Has no time limit and no way out of its own, so it spins until the caller replaces it.
 */
export function TipLoadingView({ style }: Props) {
  const t = useTranslation();
  const { mainColor } = useDesign();
  return (
    <View style={[styles.page, style]}>
      <Text style={styles.text}>{t('global-user:tips.tipLoading')}</Text>
      <GridSpinner size={40} color={mainColor} />
    </View>
  );
}

/**
 * The alert role lets a screen reader announce the message when it appears. The arrow function
 * keeps the press event from reaching goBack as an argument.
 */
export function TipNotFoundView({ style }: Props) {
  const t = useTranslation();
  return (
    <View style={[styles.page, style]}>
      <Text role="alert" style={styles.text}>
        {t('global-user:tips.noTipFound')}
      </Text>
      <RoundedButton
        text={t('global-user:close')}
        textColor={white}
        bgColor="#868686"
        onPress={() => goBack()}
        btnStyle={styles.button}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16, backgroundColor: white },
  text: { maxWidth: 200, fontSize: 16, textAlign: 'center', color: labelText },
  button: { minWidth: 150, ...elevationStyles.lvl1 },
});
