import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { lightbrighten } from '#/models/design/colors';
import { createElevationStyle } from '#/views/components/theme/elevation';
import { white } from '#/views/components/theme/palette';
import { CommonWrapperHeader } from '../frames/CommonWrapperHeader';
import { Cgu as TermsBody } from './body/Cgu';
import type { TermsLayoutProps } from './layoutProps';

export function CguLarge({
  step,
  nbrSteps,
  hideTabs,
  backgroundImage,
  appLogo,
  customInnerContainerStyle,
  ...body
}: TermsLayoutProps) {
  const t = useTranslation();
  return (
    <View style={[styles.root, { backgroundColor: lightbrighten(body.mainColor) }]}>
      {!!backgroundImage && <Image aria-hidden source={backgroundImage} resizeMode="cover" style={styles.background} />}
      {!!appLogo && <Image aria-hidden source={appLogo} resizeMode="contain" style={styles.logo} />}
      <View style={[styles.card, customInnerContainerStyle]}>
        <ScrollView bounces={false} contentContainerStyle={styles.content}>
          <CommonWrapperHeader
            switchTabsColor
            label={t('global-user:login.terms.title')}
            currentStep={step}
            nbrSteps={nbrSteps}
            hideTabs={hideTabs}
            mainColor={body.mainColor}
          />
          <TermsBody {...body} />
        </ScrollView>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  root: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 16 },
  background: { position: 'absolute', inset: 0 },
  logo: { position: 'absolute', top: 10, left: 10, width: '12%', height: '12%' },
  card: {
    flexShrink: 1,
    width: '100%',
    maxWidth: 470,
    maxHeight: 650,
    borderRadius: 40,
    backgroundColor: white,
    ...createElevationStyle(3),
  },
  // With the steps above it, the whole body just fits the card.
  content: { paddingVertical: 4, paddingHorizontal: 32 },
});
