/*
 * Lays out a row with two explanatory texts on the left and, on the right, the app version under
 * an optional support button. It reads nothing from the store itself: what varies comes in through
 * the props.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import type { Design } from '#/models/design/design';
import { getAppVersion } from '#/services/api';
import { SupportMailButton } from '#/views/components/organisation/SupportMailButton';
import { Text } from '#/views/components/text/Text';
import { shadowsTop } from '#/views/components/theme/elevation';
import { black, darkGrey200, darkGrey300, darkGrey500, white } from '#/views/components/theme/palette';

/**
 * Both values may be missing. A null, undefined or empty appVersion gives way to getAppVersion(),
 * and an undefined needsSupportEmail hides the button as false does.
 */
type Props = { design: Design; appVersion: string | null | undefined; needsSupportEmail: boolean | undefined };

export function NoGroupAccessFooter({ design, appVersion, needsSupportEmail }: Props) {
  const t = useTranslation();
  // The flag before && has to be a boolean: an empty string or 0 would itself be rendered inside
  // the View, where React Native accepts text only within a Text.
  return (
    <View style={styles.footer}>
      <View style={styles.texts}>
        <Text style={styles.question}>{t('global-user:noGroupAccess.shouldAccess')}</Text>
        <Text style={styles.answer}>{t('global-user:noGroupAccess.moreInfos')}</Text>
      </View>
      <View style={styles.side}>
        {needsSupportEmail && (
          <SupportMailButton
            design={design}
            text={t('global-user:noGroupAccess.helpBtn')}
            bgColor={white}
            textColor={black}
            textStyle={styles.bold}
            btnStyle={styles.help}
          />
        )}
        <Text style={styles.version}>
          v. <Text style={styles.bold}>{appVersion || getAppVersion()}</Text>
        </Text>
      </View>
    </View>
  );
}

/**
 * The texts take the width that the side column leaves, so a long translation wraps instead of
 * pushing the version out. The shadow is spread last, so its keys win over the same keys above it.
 */
const styles = StyleSheet.create({
  footer: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    paddingHorizontal: 16,
    paddingVertical: 10,
    backgroundColor: white,
    ...shadowsTop.lvl3,
  },
  texts: { flex: 1, gap: 2 },
  question: { fontWeight: '600', color: darkGrey500 },
  answer: { fontSize: 13, color: darkGrey300 },
  side: { alignItems: 'center', gap: 4 },
  help: { height: 30, paddingHorizontal: 18, borderWidth: 1, borderColor: darkGrey200 },
  bold: { fontWeight: 'bold' },
  version: { fontSize: 10, color: darkGrey300 },
});
