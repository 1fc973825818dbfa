import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import type { Design } from '#/models/design/design';
import { getAppVersion } from '#/services/api';
import { SupportMailButton } from '#/views/components/organisation/SupportMailButton';
import { Text } from '#/views/components/text/Text';

type Props = { design: Design; needsSupportEmail: boolean | undefined; appVersion?: string };

export function SideMenuFooter({ design, needsSupportEmail, appVersion }: Props) {
  const t = useTranslation();
  const color = design.mainColor;
  return (
    <View style={styles.footer}>
      {needsSupportEmail && (
        <SupportMailButton
          design={design}
          text={t('global-user:menu-bar.support.buttonLabel')}
          btnStyle={styles.support}
        />
      )}
      <Text style={[styles.version, { color }]}>
        {`v. ${appVersion ?? getAppVersion()} \r\n`}
        <Text style={[styles.maker, { color }]}>Kelvora</Text>
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  footer: { height: 50, flexDirection: 'row', alignItems: 'center', padding: 5 },
  support: { flexShrink: 1, height: 30, margin: 5, paddingVertical: 5, paddingHorizontal: 12, borderRadius: 20 },
  version: { marginLeft: 'auto', marginRight: 5, fontSize: 11 },
  maker: { fontSize: 10 },
});
