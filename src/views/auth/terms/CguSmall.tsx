import { ScrollView, StyleSheet } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { isSmallScreen } from '#/models/app-context/screenSelectors';
import { useAppSelector } from '#/store/hooks';
import { CommonWrapperHeader } from '../frames/CommonWrapperHeader';
import { LoginViewsLinearGradientWrapper } from '../frames/LoginViewsLinearGradientWrapper';
import { Cgu as TermsBody } from './body/Cgu';
import type { TermsLayoutProps } from './layoutProps';

export function CguSmall({ step, nbrSteps, hideTabs, ...body }: TermsLayoutProps) {
  const t = useTranslation();
  const isSmall = useAppSelector(isSmallScreen);
  return (
    <ScrollView bounces={false} contentContainerStyle={[styles.content, { backgroundColor: body.mainColor }]}>
      <CommonWrapperHeader
        label={t('global-user:login.terms.title')}
        currentStep={step}
        nbrSteps={nbrSteps}
        hideTabs={hideTabs}
        mainColor={body.mainColor}
      />
      <LoginViewsLinearGradientWrapper mainColor={body.mainColor}>
        <TermsBody
          {...body}
          isSmallMode={isSmall}
          wrapperStyle={styles.body}
          customCguContentTxtWrapperStyle={undefined}
        />
      </LoginViewsLinearGradientWrapper>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1 },
  body: { paddingTop: 15, paddingHorizontal: 26 },
});
