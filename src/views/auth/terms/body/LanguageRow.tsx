import ChevronDown from 'lucide-react-native/icons/chevron-down';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { Touchable } from '#/views/components/buttons/Touchable';
import { Text } from '#/views/components/text/Text';
import { darkBlue100, darkBlue500, lightGrey100 } from '#/views/components/theme/palette';

/** A language with both of its names, or with the one label under which it was chosen. */
export type TermsLanguage = {
  readonly key: string;
  readonly name?: string;
  readonly native?: string;
  readonly label?: string;
};

type Props = { language: TermsLanguage; isFixed?: boolean; onPress?: () => void };

export function LanguageRow({ language, isFixed, onPress }: Props) {
  const t = useTranslation();
  const name = language.native ? `${language.native} (${language.name})` : language.label;
  const text = <Text style={styles.name}>{name}</Text>;

  if (isFixed) return <View style={styles.row}>{text}</View>;
  return (
    <Touchable aria-label={`${t('global-user:lang')}: ${name}`} onPress={onPress} style={styles.row}>
      {text}
      <ChevronDown size={18} color={darkBlue500} aria-hidden />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 40,
    paddingHorizontal: 15,
    backgroundColor: lightGrey100,
    borderBottomWidth: 1,
    borderColor: darkBlue100,
  },
  name: { fontSize: 13, fontWeight: 'bold', color: darkBlue500 },
});
