/*
 * Lays out the login column: the step panels lie in a scrolling stage, and the logo, next button,
 * footer, terms link and back arrow are drawn after them. The current panel reports where its
 * content ends, and that number places the next button and sets the stage's least height. The
 * current step also decides which controls show and where going back leads.
 */
import { useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { goToCgus, goToLogin } from '#/navigation/actions/auth';
import { useKeyboardShown } from '#/platform/input/useKeyboardShown';
import { useAppDispatch } from '#/store/hooks';
import { LinkButton } from '#/views/components/buttons/LinkButton';
import { white } from '#/views/components/theme/palette';
import { LoginViewsLogo } from '../frames/LoginViewsLogo';
import { useStepBack } from '../steps/useStepBack';
import { AppVersionFooter } from './controls/AppVersionFooter';
import { LoginBackArrow } from './controls/LoginBackArrow';
import { LoginNextButton } from './controls/LoginNextButton';
import type { LegacyLoginConfig } from './flow/legacyLoginConfig';
import type { LoginRequests } from './flow/useLoginRequests';
import type { LoginSteps } from './flow/useLoginSteps';
import { LoginPanels } from './LoginPanels';

type Props = { config: LegacyLoginConfig; appVersion?: string; steps: LoginSteps; requests: LoginRequests };

const NEXT_BUTTON_HEIGHT = 100;
/**
 * Added with the button's height to nextButtonTop, so that the stage can scroll far enough to show
 * both below a long step.
 */
const FOOTER_HEIGHT = 40;

/** The panels of the steps, and the controls that stay in place above them. */
export function LoginColumn({ config, appVersion, steps, requests }: Props) {
  const { currentStep, outsiderLoginSelected } = steps.state;
  const t = useTranslation();
  const dispatch = useAppDispatch();
  const keyboardDisplayed = useKeyboardShown();
  // Stays 0 until a panel has been measured, and usualTop then places the button. The
  // external-login panel reports nothing, so the last measured value remains during that step.
  const [contentBottom, setContentBottom] = useState(0);

  const isExternal = currentStep === 'external-login';
  const scroller = useRef<ScrollView>(null);
  // An earlier step may have been scrolled down, and the ScrollView would keep that offset when
  // the external step takes over.
  useEffect(() => {
    if (isExternal) scroller.current?.scrollTo({ y: 0, animated: false });
  }, [isExternal]);

  // In a company login the first step offers buttons of its own, so there is nothing to validate
  // until the outsider login is chosen.
  const showsNextButton = !isExternal && (!config.isCompanyLogin || outsiderLoginSelected);
  // The keyboard is tested first, so a Zeft login also gets 230 while it is shown. Without it, a
  // panel at 190 with 200 of content ends at 390: the button moves from 310 to 375, and the stage
  // is at least 375 + 100 + 40 = 515 high. With 100 of content, 290 - 15 = 275 loses to 310.
  const usualTop = keyboardDisplayed ? 230 : config.isZeftLogin ? 250 : 310;
  // The button gives way to a step that has grown by its messages.
  const nextButtonTop = Math.max(usualTop, contentBottom - 15);

  const defaultBack = () => dispatch(goToLogin());
  const navigateToCgusPage = () => dispatch(goToCgus());
  // Leaving the outsider form returns to the choice of logins, so it goes before the configured
  // way back. Without either, the value is falsy and the first step has no back arrow.
  const firstStepBack = outsiderLoginSelected ? steps.goBackDimsiss : config.addCustomBack && defaultBack;
  const onBack = currentStep === 'step1-create' ? firstStepBack : steps.goBack;

  // The same handler serves useStepBack and the arrow, so both must agree on when going back is
  // possible; a false from addCustomBack becomes undefined here.
  useStepBack(onBack || undefined);

  return (
    <ScrollView
      ref={scroller}
      bounces={false}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={[styles.stage, { minHeight: nextButtonTop + NEXT_BUTTON_HEIGHT + FOOTER_HEIGHT }]}
    >
      <LoginPanels
        config={config}
        appVersion={appVersion}
        steps={steps}
        requests={requests}
        keyboardDisplayed={keyboardDisplayed}
        onContentBottom={setContentBottom}
      />
      {!(config.isZeftLogin && currentStep === 'step2-create') && (
        <LoginViewsLogo logo={config.logo} smallSize={keyboardDisplayed || isExternal} logoStyle={styles.logo} />
      )}
      {showsNextButton && (
        <View style={[styles.nextButton, { top: nextButtonTop }]}>
          <LoginNextButton
            currentStep={currentStep}
            loading={steps.request.isLoading}
            validate={requests.nextButtonClick}
          />
        </View>
      )}
      {!keyboardDisplayed && <AppVersionFooter appVersion={appVersion} />}
      {config.cguOnLoginPage && (
        <LinkButton
          text={t('global-user:cguLink')}
          textColor={white}
          hitSlop={15}
          style={styles.termsLink}
          onPress={navigateToCgusPage}
        />
      )}
      {onBack && <LoginBackArrow onPress={onBack} />}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  stage: { flexGrow: 1, overflow: 'hidden' },
  logo: { position: 'absolute', top: 0 },
  nextButton: { position: 'absolute', alignSelf: 'center', pointerEvents: 'box-none' },
  termsLink: { position: 'absolute', left: 10, bottom: 15 },
});
